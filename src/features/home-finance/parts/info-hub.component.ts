/*
 * Explains home finance in a sheet and leads from there to the list of branches. The parent opens
 * the sheet through open(); the button inside then opens the branch picker, which stands beside
 * the sheet in the template and is reached by its variable. Nothing is chosen or passed back: the
 * picker is told that branches can't be selected.
 */
import { ChangeDetectionStrategy, Component, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { BranchLocationsData } from '#shared/branches/branch-locations.data';
import { SelectBranchComponent } from '#shared/branches/select-branch.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';

/** What home finance is, and where to apply for it. */
@Component({
  selector: 'app-residential-finance-info-hub',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericHubContainerComponent, QuiButtonModule, SelectBranchComponent, TranslatePipe],
  host: { hidden: '' },
  template: `
    <app-generic-hub-container
      isReadOnly
      heading="private.residentialFinance.newFinance.residentialFinance.residentialFinanceTitle"
    >
      <p>{{ 'private.residentialFinance.newFinance.residentialFinance.residentialFinanceDesc' | translate }}</p>
      <div class="qui-page--layout-action">
        <qui-button
          type="full"
          typeStyle="primary"
          data-test="find-branch"
          [text]="'private.residentialFinance.newFinance.button.findABranch' | translate"
          (execute)="locations.openHub()"
        />
      </div>
    </app-generic-hub-container>
    <app-select-branch #locations [branches]="branches" [selectableBranch]="false" />
  `,
})
export class ResidentialFinanceInfoHubComponent {
  /**
   * Required, so reading it before the view exists throws. The query looks only at this
   * component's own template and doesn't reach a container inside the branch picker.
   */
  private readonly sheet = viewChild.required(GenericHubContainerComponent);

  protected readonly branches = BranchLocationsData;

  /**
   * The one member meant for the parent. Call it in answer to a tap or later, not while the parent
   * is still being constructed.
   */
  open(): void {
    this.sheet().openHub();
  }
}
