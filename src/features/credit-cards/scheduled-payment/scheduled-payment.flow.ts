/*
 * Moves the customer through scheduledPayment, reviewPayment, paymentMethod and success. The event
 * that leads forward carries the name of the next step, and each handler accepts only its own
 * successor, so no step can be skipped.
 */
import { inject } from '@angular/core';

import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { CreditCardServiceFlow } from '../credit-card-service.flow';
import { scheduledPayment } from '../credit-cards.flow-names';
import { ScheduledPaymentFacade } from './scheduled-payment.facade';

const { steps } = scheduledPayment;

@FlowOf(scheduledPayment)
export class ScheduledPaymentFlow extends CreditCardServiceFlow {
  protected readonly facade = inject(ScheduledPaymentFacade);

  scheduledPaymentProcess({ name }: FlowEvent): void {
    if (name === steps.reviewPayment) this.goForward(name);
    if (name === FlowEvents.Back) this.endFlow();
  }

  reviewPaymentProcess({ name }: FlowEvent): void {
    if (name === steps.paymentMethod) this.goForward(name);
    // Back closes the flow here and does not return to the first page, in line with the page's
    // close button, which sends it.
    if (name === FlowEvents.Back) this.endFlow();
  }

  paymentMethodProcess({ name }: FlowEvent): void {
    if (name === steps.success) this.goForward(name);
    if (name === FlowEvents.Back) this.goBack(steps.reviewPayment);
    if (name === FlowEvents.Cancel) this.leave();
  }

  successProcess({ name }: FlowEvent): void {
    // The choice is saved by now, so Back leaves too.
    if (name === FlowEvents.Cancel || name === FlowEvents.Back) this.leave();
  }
}
