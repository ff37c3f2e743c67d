/*
 * Moves the one-time bill payment between its pages. A handler compares the name of the event it
 * gets and goes forward, goes back or ends the flow; a name it does not test for changes nothing.
 * The facade carries the entries from page to page, so it is cleared when the flow starts.
 */
import { inject } from '@angular/core';

import { FLOW_NOOP, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { privateSadadOneTime } from '../sadad.flow-names';
import { SadadOneTimePaymentFacade } from './one-time.facade';

const { events, steps } = privateSadadOneTime;

@FlowOf(privateSadadOneTime)
export class PrivateSadadOneTimeFlow extends FlowBase {
  private readonly facade = inject(SadadOneTimePaymentFacade);

  override async start(): Promise<FlowAnswer> {
    this.facade.reset();
    return FLOW_NOOP;
  }

  oneTimePaymentProcess({ name }: FlowEvent): void {
    if (name === steps.billPage) {
      // Comes before the move, because the bill page reads the facade while its fields are being
      // built.
      this.facade.chooseBill();
      this.goForward(name);
    }
    if (name === FlowEvents.Cancel || name === FlowEvents.Back) this.endFlow();
  }

  billPageProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next) this.goForward(steps.reviewPage);
    if (name === FlowEvents.Back) this.goBack(steps.oneTimePayment);
    if (name === FlowEvents.Cancel) this.endFlow();
  }

  reviewPageProcess({ name }: FlowEvent): void {
    if (name === events.proceed) this.goForward(steps.paymentConfirmation);
    if (name === FlowEvents.Back) this.goBack(steps.billPage);
    if (name === FlowEvents.Cancel) this.endFlow();
  }

  paymentConfirmationProcess({ name }: FlowEvent): void {
    // Sent by the result page to try again. The facade is not reset here, so the review opens on
    // the same bill.
    if (name === steps.reviewPage) this.goBack(name);
    if (name === FlowEvents.Success || name === FlowEvents.Back) this.endFlow();
  }
}
