/*
 * Steers the customer through the SIMAH check and its page for a refusal. Going on hands over to
 * the monthly expenses, while going back depends on whether the applicant in MonthlyExpensesFacade
 * names a place to return to. Leaving after a refusal also ends the flows below.
 */
import { inject } from '@angular/core';

import { FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { privateSettingsDashboard } from '#features/settings/settings.flow-names';
import { HOME_FLOW } from '#shared/links/app-link';

import { privateMonthlyExpenses, privateSimahCheck } from './lending.flow-names';
import { MonthlyExpensesFacade } from './monthly-expenses.facade';

const { steps } = privateSimahCheck;

@FlowOf(privateSimahCheck)
export class PrivateSimahCheckFlow extends FlowBase {
  private readonly expenses = inject(MonthlyExpensesFacade);

  mainProcess({ name }: FlowEvent): void {
    // With finish set, this flow does not stay below the expenses.
    if (name === FlowEvents.Next) this.openFlow(privateMonthlyExpenses, {}, { finish: true });
    if (name === steps.declined) this.goForward(name);
    if (name === FlowEvents.Back) this.returnToApplication();
    if (name === FlowEvents.Cancel) this.endFlow({ expensesConfirmed: false });
  }

  declinedProcess({ name }: FlowEvent): void {
    if (name === privateSettingsDashboard.flowName) this.openFlow(privateSettingsDashboard);
    if (name === FlowEvents.Cancel || name === FlowEvents.Back) void this.returnToDashboard();
  }

  /**
   * With returnTo { flowName: 'creditCardLimit', back: 'increase' } that flow starts anew at
   * "increase"; without returnTo the application still waits below and gets expensesConfirmed
   * false.
   */
  private returnToApplication(): void {
    const returnTo = this.expenses.applicant?.returnTo;
    if (!returnTo) return this.endFlow({ expensesConfirmed: false });
    const back = { finish: true, extras: { transition: Transition.Back } };
    void this.startFlow(returnTo.flowName, { step: returnTo.back }, back);
  }

  /** The application below ends too. */
  private async returnToDashboard(): Promise<void> {
    const { flowManager } = this;
    // Goes from the top down, on a copy because reverse changes its array in place.
    for (const { name, instance } of [...flowManager.flowStack].reverse()) {
      if (name === HOME_FLOW || !flowManager.isFlowActive(instance)) return;
      await flowManager.finishFlow(instance, { expensesConfirmed: false });
    }
  }
}
