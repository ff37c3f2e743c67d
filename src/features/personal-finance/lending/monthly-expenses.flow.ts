/*
 * Decides where the monthly expenses step leads for each event it knows. Confirming or cancelling
 * ends the flow with an expensesConfirmed result for whoever started it, while the card limit and
 * the SIMAH check are started with finish set, so they take this flow's place. Events without a
 * case are ignored.
 */
import { FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { privateSettingsDashboard } from '#features/settings/settings.flow-names';

import { cardLimitReturn, privateMonthlyExpenses, privateSimahCheck } from '../personal-finance.flow-names';

@FlowOf(privateMonthlyExpenses)
export class PrivateMonthlyExpensesFlow extends FlowBase {
  mainProcess({ name }: FlowEvent): void {
    switch (name) {
      case FlowEvents.Confirm:
        return void this.flowManager.finishFlow(this, { expensesConfirmed: true }, { transition: Transition.Forward });
      case privateMonthlyExpenses.events.credit_card_limit_next:
        return this.openFlow(cardLimitReturn, { step: cardLimitReturn.next }, { finish: true });
      case FlowEvents.Back:
        return void this.startFlow(
          privateSimahCheck.flowName,
          {},
          { finish: true, extras: { transition: Transition.Back } },
        );
      case FlowEvents.Cancel:
        return this.endFlow({ expensesConfirmed: false });
      case privateSettingsDashboard.flowName:
        // Opened without finish, unlike the card limit and the SIMAH check.
        return this.openFlow(privateSettingsDashboard);
    }
  }
}
