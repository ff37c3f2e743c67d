import { ChangeDetectionStrategy, Component, viewChild } from '@angular/core';

import { GenericHubContainerComponent } from '../containers/generic-hub-container.component';
import { ComingSoonViewComponent } from './coming-soon-view.component';

/** The same in a sheet, for a feature that the customer looks for on another feature's screen. */
@Component({
  selector: 'app-coming-soon-hub',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ComingSoonViewComponent, GenericHubContainerComponent],
  template: `
    <app-generic-hub-container isReadOnly heading="">
      <app-coming-soon-view [showDoneHeader]="false" />
    </app-generic-hub-container>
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
