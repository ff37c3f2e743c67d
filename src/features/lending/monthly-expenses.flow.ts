/*
 * Decides where the monthly expenses lead, one event of the page at a time. Confirming and
 * cancelling both close the flow, and expensesConfirmed tells the two apart. The other events open
 * another flow: the application's own, the SIMAH check or the settings.
 */
import { inject } from '@angular/core';

import { FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { privateSettingsDashboard } from '#features/settings/settings.flow-names';

import { privateMonthlyExpenses, privateSimahCheck } from './lending.flow-names';
import { MonthlyExpensesFacade } from './monthly-expenses.facade';

@FlowOf(privateMonthlyExpenses)
export class PrivateMonthlyExpensesFlow extends FlowBase {
  private readonly expenses = inject(MonthlyExpensesFacade);

  mainProcess({ name }: FlowEvent): void {
    // Without an applicant, returnTo is simply undefined.
    const { returnTo } = this.expenses.applicant ?? {};
    switch (name) {
      case FlowEvents.Confirm:
        return void this.flowManager.finishFlow(this, { expensesConfirmed: true }, { transition: Transition.Forward });
      case privateMonthlyExpenses.events.credit_card_limit_next:
        // Goes on at the step that the applicant named. With no returnTo nothing opens; the page
        // sends this event only when there is one.
        return returnTo && this.openFlow(returnTo, { step: returnTo.next }, { finish: true });
      case FlowEvents.Back:
        return void this.startFlow(
          privateSimahCheck.flowName,
          {},
          { finish: true, extras: { transition: Transition.Back } },
        );
      case FlowEvents.Cancel:
        return this.endFlow({ expensesConfirmed: false });
      // The name of the settings flow doubles as the event name.
      case privateSettingsDashboard.flowName:
        return this.openFlow(privateSettingsDashboard);
    }
  }
}
