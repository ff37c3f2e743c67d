/*
 * Leads through a limit change from the choice between lower and higher to the result. A reduction
 * is made on one page, while an increase hands over to the SIMAH check and the monthly expenses,
 * which come back to this flow at its increase or summary step. The card and the expenses live in
 * facades, so they outlast the flow and let it pick up where it left off.
 */
import { inject } from '@angular/core';

import type { FlowAnswer } from '#core/flows/flow-base';
import { type FlowData, type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { privateMonthlyExpenses, privateSimahCheck } from '#features/lending/lending.flow-names';
import { MonthlyExpensesFacade } from '#features/lending/monthly-expenses.facade';

import { CreditCardServiceFlow } from '../credit-card-service.flow';
import { privateCreditCardLimit } from '../credit-cards.flow-names';
import { CreditCardLimitFacade } from './credit-card-limit.facade';
import { limitApplicant } from './limit-applicant';

const { events, steps } = privateCreditCardLimit;

/** A higher limit passes the SIMAH check and the monthly expenses. They take this flow's place, and start it anew. */
@FlowOf(privateCreditCardLimit)
export class PrivateCreditCardLimitFlow extends CreditCardServiceFlow {
  private readonly expensesFacade = inject(MonthlyExpensesFacade);
  protected readonly facade = inject(CreditCardLimitFacade);

  override async start(data: FlowData): Promise<FlowAnswer> {
    const { step } = data;
    // This is the way back from the shared steps. Without a selected card neither step has
    // anything to show, so the start is then an ordinary one.
    if (this.facade.hasCard && (step === steps.increase || step === steps.summary)) return { name: step };
    // A fresh start forgets earlier expenses; the return above must skip this, or the summary's
    // way back would find them gone.
    this.expensesFacade.reset();
    return super.start(data);
  }

  override cancel(): void {
    // The shared steps need the card after this flow has ended.
  }

  limitProcess({ name }: FlowEvent): void {
    if (name === steps.reduce || name === steps.increase) this.goForward(name);
    if (name === FlowEvents.Back) this.endFlow();
  }

  reduceProcess({ name }: FlowEvent): void {
    if (name === steps.success) this.goForward(name);
    if (name === events.close) this.leave();
    if (name !== FlowEvents.Back) return;
    // The card's own page asks the bank for the limit; the first step would show the one from before.
    if (this.facade.mayHaveChanged) this.leave(Transition.Back);
    else this.goBack(steps.limit);
  }

  increaseProcess({ name }: FlowEvent): void {
    if (name === privateSimahCheck.flowName) this.startSharedSteps();
    if (name === FlowEvents.Back) this.goBack(steps.limit);
    if (name === events.close) this.leave();
  }

  summaryProcess({ name }: FlowEvent): void {
    if (name === steps.success) this.goForward(name);
    if (name === events.close) this.leave();
    // The step before the summary belongs to the monthly expenses flow, so going back means
    // starting that flow with a backward transition and finishing this one.
    if (name === FlowEvents.Back)
      void this.startFlow(
        privateMonthlyExpenses.flowName,
        {},
        { finish: true, extras: { transition: Transition.Back } },
      );
  }

  successProcess({ name }: FlowEvent): void {
    if (name === events.close || name === FlowEvents.Back) this.leave();
  }

  private startSharedSteps(): void {
    // The applicant has to be in place before the SIMAH flow opens. It copies the card's limit at
    // this moment, so the card must be selected by now.
    this.expensesFacade.begin(limitApplicant(this.facade));
    this.openFlow(privateSimahCheck, {}, { finish: true });
  }
}
