/*
 * Leads the customer from entering a bill through review to success, and decides where each event
 * goes. The pages send events named after a step or after the flow's own events, and the method of
 * the current step acts on those it knows and ignores the others. Saving happens on the review
 * page, so this class only moves between steps.
 */
import { inject } from '@angular/core';

import { FLOW_NOOP, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { privateActivateBillPayment, privateAddSadadBiller } from '../sadad.flow-names';
import { AddSadadBillerFacade } from './add-biller.facade';

const { events, steps } = privateAddSadadBiller;

@FlowOf(privateAddSadadBiller)
export class PrivateAddSadadBillerFlow extends FlowBase {
  private readonly facade = inject(AddSadadBillerFacade);

  override async start(): Promise<FlowAnswer> {
    // The facade is a root singleton, so without this a second run would open with the draft of
    // the first.
    this.facade.reset();
    return FLOW_NOOP;
  }

  addSadadBillerProcess({ name }: FlowEvent): void {
    if (name === steps.review) this.goForward(name);
    if (name === FlowEvents.Back) this.endFlow();
  }

  reviewProcess({ name }: FlowEvent): void {
    if (name === steps.addSuccess) this.goForward(name);
    // Back from review returns to the form with the draft kept, while Cancel leaves the flow
    // altogether.
    if (name === FlowEvents.Back) this.goBack(steps.addSadadBiller);
    if (name === FlowEvents.Cancel) this.endFlow();
  }

  /** Ends at the saved bills, whether or not the customer came from them. */
  addSuccessProcess({ name }: FlowEvent): void {
    if (name !== events.done && name !== FlowEvents.Back) return;
    // If the payment flow is already on the stack, ending this one is enough to uncover it.
    // Otherwise it is opened here, and opening it in both cases would stack it twice.
    if (this.flowManager.flowStack.some(({ instance }) => instance.name === privateActivateBillPayment.flowName))
      this.endFlow();
    else this.openFlow(privateActivateBillPayment, {}, { finish: true });
  }
}
