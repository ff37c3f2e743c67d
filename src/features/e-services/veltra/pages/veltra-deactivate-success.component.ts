/*
 * Shows a result page with a fixed title and description for a deleted token. When that page
 * reports done, it sends Success to the active flow and leaves it to the flow to decide where the
 * customer goes next.
 */
import { Component, ChangeDetectionStrategy, inject } from '@angular/core';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';

/** The token is deleted. */
@Component({
  selector: 'app-eservice-veltra-deactivate-success-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `<app-generic-result-page
    title="private.e_service_veltra.success"
    desc="private.e_service_veltra.deactivation_success"
    (done)="done()"
  />`,
})
export class EServiceVeltraDeactivateSuccessView {
  private readonly activeFlow = inject(ActiveFlow);

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Success });
  }
}
