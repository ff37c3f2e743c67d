/*
 * Runs the Sadad dashboard, choosing its first step from the start data and then turning page
 * events into other flows or the end of this one. Each step has its own process method, and event
 * names that it doesn't list have no effect.
 */
import { type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowData, type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { privateActivateEsal } from '#features/esal/esal.flow-names';
import { privateAddBeneficiary } from '#features/government/government.flow-names';

import { privateAddSadadBiller, privateSadadDashboard, privateSadadOneTime } from '../sadad.flow-names';

const { events, steps } = privateSadadDashboard;

@FlowOf(privateSadadDashboard)
export class PrivateSadadDashboardFlow extends FlowBase {
  /** A link may name any step. */
  override async start(data?: FlowData): Promise<FlowAnswer> {
    // Only the add-payment step is matched by name. Any other value, or no data at all, leads to
    // the history.
    const name = data?.['step'] === steps.addPayment ? steps.addPayment : steps.paymentHistory;
    return { name, data: { data }, transition: Transition.Forward };
  }

  paymentHistoryProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Back) this.endFlow();
  }

  addPaymentProcess({ name }: FlowEvent): void {
    if (name === events.addSadadBill) this.openFlow(privateAddSadadBiller);
    if (name === events.oneTimePayment) this.openFlow(privateSadadOneTime);
    if (name === events.addBeneficiary) this.openFlow(privateAddBeneficiary);
    // This flow is opened at a given step, so the customer lands on the new payment and not on the
    // flow's usual start.
    if (name === events.addEsalPayment)
      this.openFlow(privateActivateEsal, { step: privateActivateEsal.steps.newEsalPayment });
    if (name === FlowEvents.Cancel || name === FlowEvents.Back) this.endFlow();
  }
}
