/*
 * Shows the result page after a beneficiary has been added and, when that page emits done, sends a
 * Confirm event to the active flow. The component does no navigation of its own, so what follows
 * depends on how the flow handles Confirm.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

/** The beneficiary is registered. */
@Component({
  selector: 'app-add-beneficiary-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `<app-generic-result-page
    title="private.addBeneficiary.successView.title"
    desc="private.addBeneficiary.successView.subtitle"
    (done)="done()"
  />`,
})
export class AddBeneficiarySuccessComponent {
  private readonly activeFlow = inject(ActiveFlow);

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Confirm });
  }
}
