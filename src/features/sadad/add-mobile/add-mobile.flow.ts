/*
 * Leads from entering a prepaid number through review to success, and from there to a top-up or
 * out of the flow. The pages send the events, and the method of each step ignores names it doesn't
 * know.
 */
import { inject } from '@angular/core';

import { FLOW_NOOP, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { privateAddMobile, privateSadadRecharge } from '../mobile-recharge.flow-names';
import { AddMobileFacade } from './add-mobile.facade';

const { events, steps } = privateAddMobile;

@FlowOf(privateAddMobile)
export class PrivateAddMobileFlow extends FlowBase {
  private readonly facade = inject(AddMobileFacade);

  override async start(): Promise<FlowAnswer> {
    // Clears the draft that the root facade still holds from an earlier run.
    this.facade.reset();
    return FLOW_NOOP;
  }

  addMobileProcess({ name }: FlowEvent): void {
    if (name === steps.review) this.goForward(name);
    if (name === FlowEvents.Back) this.endFlow();
  }

  reviewProcess({ name }: FlowEvent): void {
    if (name === steps.addSuccess) this.goForward(name);
    if (name === FlowEvents.Back) this.goBack(steps.addMobile);
    if (name === FlowEvents.Cancel) this.endFlow();
  }

  addSuccessProcess({ name }: FlowEvent): void {
    // The success page has to choose the number before it sends this event, because no data is
    // passed to the top-up here.
    if (name === privateSadadRecharge.flowName) this.openFlow(privateSadadRecharge);
    // Back doesn't return to review, where the number that is already saved could be confirmed
    // again.
    if (name === events.done || name === FlowEvents.Back) this.endFlow();
  }
}
