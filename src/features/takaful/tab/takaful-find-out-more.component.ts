/*
 * Explains takaful in a sheet that the parent opens through open(). The container reports its
 * opening and closing, and both are passed on as a single boolean output. The button inside opens
 * a second component with the branches, which stands beside the container in the template and not
 * within it. The branches are there to look at, as choosing one is switched off.
 */
import { ChangeDetectionStrategy, Component, output, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { DeliveryBranchesData } from '#shared/branches/branch-locations.data';
import { SelectBranchComponent } from '#shared/branches/select-branch.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';

/** A sheet that tells what takaful is and where a contract is made. */
@Component({
  selector: 'app-takaful-find-out-more-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericHubContainerComponent, QuiButtonModule, SelectBranchComponent, TranslatePipe],
  template: `
    <app-generic-hub-container
      isReadOnly
      heading="private.veltra_takaful.findOutMore.title"
      (open)="isOpen.emit(true)"
      (close)="isOpen.emit(false)"
    >
      <p>{{ 'private.veltra_takaful.findOutMore.subtitle' | translate }}</p>
      <h3>{{ 'private.veltra_takaful.findOutMore.openAccountTitle' | translate }}</h3>
      <p>{{ 'private.veltra_takaful.findOutMore.openAccountDescription' | translate }}</p>
      <h3>{{ 'private.veltra_takaful.findOutMore.openAccount_subtitle' | translate }}</h3>
      <p>{{ 'private.veltra_takaful.findOutMore.openAccount_subtitle_description' | translate }}</p>
      <qui-button
        type="full"
        typeStyle="primary"
        [text]="'private.veltra_takaful.findOutMore.findBranch' | translate"
        (execute)="locator.openHub()"
      />
    </app-generic-hub-container>
    <app-select-branch #locator [branches]="branches" [selectableBranch]="false" />
  `,
  styles: `
    :host {
      display: contents;
    }

    h3 {
      font-size: var(--text-m);
    }

    p {
      margin-block-end: var(--space-5);
      color: var(--ink-600);
    }
  `,
})
export class TakafulFindOutMoreComponent {
  /**
   * Found by its class, so the template should keep a single container of this kind. Reading the
   * query before the view exists throws.
   */
  private readonly hub = viewChild.required(GenericHubContainerComponent);

  /**
   * Follows the container's own events and not the call of open(), so the parent also learns when
   * the customer closes the sheet.
   */
  readonly isOpen = output<boolean>();

  /**
   * A member, so that the template can hand the imported data to the branch component.
   */
  protected readonly branches = DeliveryBranchesData;

  /**
   * Call it only once this component has been rendered, because it needs the container from the
   * view.
   */
  open(): void {
    this.hub().openHub();
  }
}
