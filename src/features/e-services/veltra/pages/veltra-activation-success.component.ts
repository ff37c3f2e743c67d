/*
 * Tells the customer that the token is active, with fixed texts, and reports to the flow when the
 * customer is done.
 */
import { Component, ChangeDetectionStrategy, inject } from '@angular/core';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';

/** The token is active. */
@Component({
  selector: 'app-eservice-veltra-activation-success-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `<app-generic-result-page
    title="private.e_service_veltra.success"
    desc="private.e_service_veltra.activation_success"
    (done)="done()"
  />`,
})
export class EServiceVeltraActivationSuccessView {
  private readonly activeFlow = inject(ActiveFlow);

  /**
   * Sends Success, where the result pages for codes and SIMAH send Back, so the flow's handler for
   * this step has to listen for Success.
   */
  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Success });
  }
}
