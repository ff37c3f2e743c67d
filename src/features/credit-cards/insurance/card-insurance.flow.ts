/*
 * Steers a customer through adding, changing or cancelling a card's insurance. At the start the
 * known insurance type goes into the facade's draft and decides between the plan page and the
 * usual first step. After that each step's process method turns an event from its page into a move
 * forward, a move back or an exit, and names it doesn't test for have no effect there.
 */
import { inject } from '@angular/core';

import type { FlowAnswer } from '#core/flows/flow-base';
import { type FlowData, type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { insuranceOf } from '../card-rules';
import { CreditCardServiceFlow } from '../credit-card-service.flow';
import { privateCardInsurance } from '../credit-cards.flow-names';
import { CreditCardsInsuranceFacade } from './credit-cards-insurance.facade';

const { events, steps } = privateCardInsurance;

@FlowOf(privateCardInsurance)
export class PrivateCardInsuranceFlow extends CreditCardServiceFlow {
  protected readonly facade = inject(CreditCardsInsuranceFacade);

  /** A card that is known to be insured skips the introduction. */
  override async start(data: FlowData): Promise<FlowAnswer> {
    // The base start has to finish first, as the card details are read right after it. Its answer
    // stands when they show no insurance.
    const answer = await super.start(data);
    this.facade.draft.currentType = insuranceOf(this.creditCards.selectedCardDetails);
    return this.facade.draft.currentType ? { name: steps.plan, transition: Transition.Forward } : answer;
  }

  /**
   * Types comes from the button, and plan from the page itself when its load finds an insurance.
   */
  introProcess({ name }: FlowEvent): void {
    if (name === steps.types || name === steps.plan) this.goForward(name);
    if (name === FlowEvents.Back) this.endFlow();
  }

  planProcess({ name }: FlowEvent): void {
    // The cancel page sends the same request as the summary, and the facade takes an empty
    // selection to mean cancel. A type left over from an earlier visit to the types page would
    // otherwise be requested instead.
    if (name === steps.remove) this.facade.draft.selectedInsurance.set(undefined);
    if (name === steps.types || name === steps.remove) this.goForward(name);
    // Sent by the plan page when its load finds that the card no longer has an insurance.
    if (name === steps.intro) this.goBack(name);
    if (name === FlowEvents.Back) this.endFlow();
  }

  typesProcess({ name }: FlowEvent): void {
    if (name === steps.summary) this.goForward(name);
    // Returns to the page that fits the card: plan when it has an insurance, intro when it has
    // none.
    if (name === FlowEvents.Back) this.goBack(this.facade.draft.currentType ? steps.plan : steps.intro);
    if (name === FlowEvents.Cancel) this.leave();
  }

  summaryProcess({ name }: FlowEvent): void {
    if (name === steps.success) this.goForward(name);
    if (name === FlowEvents.Back) this.goBack(steps.types);
    if (name === FlowEvents.Cancel) this.leave();
  }

  removeProcess({ name }: FlowEvent): void {
    if (name === steps.success) this.goForward(name);
    if (name === FlowEvents.Back) this.endFlow();
    if (name === FlowEvents.Cancel) this.leave();
  }

  successProcess({ name }: FlowEvent): void {
    if (name === events.done || name === FlowEvents.Back) this.leave();
  }
}
