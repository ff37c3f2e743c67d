/*
 * Moves the customer through the three steps of buying and of selling gold, one handler for each
 * step. Buying reacts to general events, selling to the names of its own steps, matching what the
 * two trade sides send. An event that a handler does not list changes nothing.
 */
import { FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { privateBuyGold, sellGold } from '../gold.flow-names';

@FlowOf(privateBuyGold)
export class PrivateBuyGoldFlow extends FlowBase {
  mainProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next) this.goForward(privateBuyGold.steps.review);
    if (name === FlowEvents.Back) this.endFlow();
  }

  reviewProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Confirm) this.goForward(privateBuyGold.steps.success);
    if (name === FlowEvents.Back) this.goBack(privateBuyGold.steps.main);
    if (name === FlowEvents.Cancel) this.endFlow();
  }

  successProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Success || name === FlowEvents.Back) this.endFlow();
  }
}

@FlowOf(sellGold)
export class SellGoldFlow extends FlowBase {
  sellGoldAmountProcess({ name }: FlowEvent): void {
    // The event's name is itself the next step, so it is passed straight on.
    if (name === sellGold.steps.sellGoldReview) this.goForward(name);
    if (name === FlowEvents.Back) this.endFlow();
  }

  sellGoldReviewProcess({ name }: FlowEvent): void {
    if (name === sellGold.steps.sellGoldReceipt) this.goForward(name);
    // Both the step's own name and the general Back lead to the weight, so either may be sent.
    if (name === sellGold.steps.sellGoldAmount || name === FlowEvents.Back) this.goBack(sellGold.steps.sellGoldAmount);
    if (name === FlowEvents.Cancel) this.endFlow();
  }

  sellGoldReceiptProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Success || name === FlowEvents.Back) this.endFlow();
  }
}
