import { ChangeDetectionStrategy, Component, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { GenericHubContainerComponent } from '../containers/generic-hub-container.component';
import { ComingSoonViewComponent } from './coming-soon-view.component';

/** The same in a sheet, for a feature that the customer looks for on another feature's screen. */
@Component({
  selector: 'app-coming-soon-hub',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ComingSoonViewComponent, GenericHubContainerComponent, TranslatePipe],
  template: `
    <app-generic-hub-container>
      <div class="header">
        <button type="button" (click)="closeHub()">{{ 'common.buttons.done' | translate }}</button>
      </div>
      <app-coming-soon-view [showDoneHeader]="false" />
    </app-generic-hub-container>
  `,
  styles: `
    .header {
      text-align: end;
    }

    button {
      min-block-size: var(--tap);
      color: var(--sea-700);
      font-size: var(--text-l);
      font-weight: 500;
    }
  `,
})
export class ComingSoonHubComponent {
  private readonly hub = viewChild.required(GenericHubContainerComponent);

  openHub(): void {
    this.hub().openHub();
  }
  closeHub(): void {
    this.hub().closeHub();
  }
}
