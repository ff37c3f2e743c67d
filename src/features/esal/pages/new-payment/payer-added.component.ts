/*
 * Confirms that a payer ID was added and picks where the flow goes when the customer is done. The
 * choice rests on a flag of the shared facade, read at the time of the tap.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

import { EsalFacade } from '../../esal.facade';
import { privateActivateEsal } from '../../esal.flow-names';

/** The payer ID is added. */
@Component({
  selector: 'app-new-esal-payment-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `<app-generic-result-page
    title="private.esal.success.title"
    desc="private.esal.success.subtitle"
    (done)="done()"
  />`,
})
export class NewEsalPaymentSuccessComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(EsalFacade);

  protected done(): void {
    // A customer who came from payer maintenance returns to that list. Otherwise the flow gets its
    // general success event.
    const name = this.facade.isEsalPayerMaintenance ? privateActivateEsal.steps.payerIdMaintenance : FlowEvents.Success;
    this.activeFlow.sendEvent({ name });
  }
}
