/*
 * Decides where each event of a cash advance leads, from account to amount, summary and success.
 * An event that bears a step's name moves to that step, and one that no branch names does nothing.
 * The base class picks the card at the start and supplies `leave`.
 */
import { inject } from '@angular/core';

import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { CreditCardServiceFlow } from '../credit-card-service.flow';
import { privateCashAdvance } from '../credit-cards.flow-names';
import { CashAdvanceFacade } from './cash-advance.facade';

const { events, steps } = privateCashAdvance;

@FlowOf(privateCashAdvance)
export class PrivateCashAdvanceFlow extends CreditCardServiceFlow {
  protected readonly facade = inject(CashAdvanceFacade);

  selectAccountProcess({ name }: FlowEvent): void {
    if (name === steps.selectAmount) this.goForward(name);
    if (name === FlowEvents.Back) this.endFlow();
  }

  selectAmountProcess({ name }: FlowEvent): void {
    if (name === steps.summary) this.goForward(name);
    if (name === steps.selectAccount) this.goBack(name);
    if (name === FlowEvents.Back) this.endFlow();
  }

  summaryProcess({ name }: FlowEvent): void {
    if (name === steps.success) this.goForward(name);
    // This event bears no step's name, so the step to return to is given here.
    if (name === FlowEvents.Back) this.goBack(steps.selectAmount);
    if (name === FlowEvents.Cancel) this.leave();
  }

  successProcess({ name }: FlowEvent): void {
    if (name === events.done || name === FlowEvents.Back) this.leave();
  }
}
