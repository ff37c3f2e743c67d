import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

/** Another code is the primary one now. */
@Component({
  selector: 'app-eservice-pelix-succes-primary',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `<app-generic-result-page
    title="private.e_service_pelix.notifications.success"
    desc="private.e_service_pelix.notifications.success_set_account"
    (done)="onDone()"
  />`,
})
export class EservicePelixSuccesPrimaryComponent {
  private readonly activeFlow = inject(ActiveFlow);

  protected onDone(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Back });
  }
}
