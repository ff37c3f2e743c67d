/*
 * Leads from the SIMAH check on to the monthly expenses, to the declined page, or back to the
 * application that asked for it. The main step ends or replaces this flow alone, while cancelling
 * on the declined page also finishes the flows below it.
 */
import { FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { privateSettingsDashboard } from '#features/settings/settings.flow-names';
import { HOME_FLOW } from '#shared/links/app-link';

import { cardLimitReturn, privateMonthlyExpenses, privateSimahCheck } from '../personal-finance.flow-names';

const { steps } = privateSimahCheck;

/** The phone's back button does nothing here. */
@FlowOf(privateSimahCheck)
export class PrivateSimahCheckFlow extends FlowBase {
  mainProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next) this.openFlow(privateMonthlyExpenses, {}, { finish: true });
    if (name === steps.declined) this.goForward(name);
    if (name === FlowEvents.Cancel) this.endFlow({ expensesConfirmed: false });
    if (name === cardLimitReturn.flowName) {
      void this.startFlow(
        name,
        { step: cardLimitReturn.back },
        { finish: true, extras: { transition: Transition.Back } },
      );
    }
  }

  declinedProcess({ name }: FlowEvent): void {
    if (name === privateSettingsDashboard.flowName) this.openFlow(privateSettingsDashboard);
    if (name === FlowEvents.Cancel) void this.returnToDashboard();
  }

  /** The application below ends too. */
  private async returnToDashboard(): Promise<void> {
    const { flowManager } = this;
    // Works on a reversed copy, from the last flow to the first, because reverse would otherwise
    // turn round the manager's own stack and finishing flows may change it during the loop.
    for (const { name, instance } of [...flowManager.flowStack].reverse()) {
      // Stops at the home flow, which must stay open, or at a flow that is no longer active.
      if (name === HOME_FLOW || !flowManager.isFlowActive(instance)) return;
      // Awaited, so that the next flow is examined after this one has been dealt with.
      await flowManager.finishFlow(instance, { expensesConfirmed: false });
    }
  }
}
