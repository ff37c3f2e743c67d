import { ChangeDetectionStrategy, Component, input, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { GenericHeaderWithTitleComponent } from '#shared/containers/generic-header-with-title.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';

/** A sheet to read: a heading and the text that is placed inside. */
@Component({
  selector: 'app-explanation-sheet',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericHeaderWithTitleComponent, GenericHubContainerComponent, TranslatePipe],
  template: `
    <app-generic-hub-container top="44px">
      <app-generic-header-with-title
        [hasBack]="false"
        [headerContentRight]="'common.buttons.done' | translate"
        (next)="hub().closeHub()"
      />
      <h2>{{ heading() }}</h2>
      <div class="text"><ng-content /></div>
    </app-generic-hub-container>
  `,
  styles: `
    .text {
      display: grid;
      gap: var(--space-4);
      margin-block-start: var(--space-3);
      color: var(--ink-600);
    }
  `,
})
export class ExplanationSheetComponent {
  protected readonly hub = viewChild.required(GenericHubContainerComponent);

  readonly heading = input.required<string>();

  open(): void {
    this.hub().openHub();
  }
}
