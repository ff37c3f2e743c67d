/*
 * Tells the customer that the registration with SIMAH succeeded, with fixed texts and no data from
 * the flow.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

/** The customer is registered with SIMAH. */
@Component({
  selector: 'app-e-service-simah-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `<app-generic-result-page
    title="private.eServiceSIMAH.success"
    desc="private.eServiceSIMAH.success_subtitle"
    (done)="done()"
  />`,
})
export class EServiceSimahSuccessComponent {
  private readonly activeFlow = inject(ActiveFlow);

  /**
   * Back makes the flow's success step end the flow; the flow's own name would lead to the
   * register page again.
   */
  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Back });
  }
}
