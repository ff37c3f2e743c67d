/*
 * Decides which step of the card payment follows when a page sends an event. The steps run
 * selectAmount, payCard, review, success, and Next moves one step on from the first three. A
 * handler ignores an event name that it does not test for.
 */
import { inject } from '@angular/core';

import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { CreditCardServiceFlow } from '../credit-card-service.flow';
import { privateCreditCardPayment } from '../credit-cards.flow-names';
import { CardPaymentFacade } from './card-payment.facade';

const { steps } = privateCreditCardPayment;

@FlowOf(privateCreditCardPayment)
export class PrivateCreditCardPaymentFlow extends CreditCardServiceFlow {
  protected readonly facade = inject(CardPaymentFacade);

  selectAmountProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next) this.goForward(steps.payCard);
    // No step comes before the amount, so Back ends the flow just as Cancel does.
    if (name === FlowEvents.Cancel || name === FlowEvents.Back) this.endFlow();
  }

  payCardProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next) this.goForward(steps.review);
    if (name === FlowEvents.Back) this.goBack(steps.selectAmount);
    if (name === FlowEvents.Cancel) this.endFlow();
  }

  reviewProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next) this.goForward(steps.success);
    if (name === FlowEvents.Back) this.goBack(steps.payCard);
    if (name === FlowEvents.Cancel) this.endFlow();
  }

  successProcess({ name }: FlowEvent): void {
    // The payment has been posted by now, so Back ends the flow and does not return to the review,
    // where it could be sent again.
    if (name === FlowEvents.Confirm || name === FlowEvents.Back) this.endFlow();
  }
}
