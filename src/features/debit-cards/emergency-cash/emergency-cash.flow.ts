/*
 * Leads from the amount to the PIN and back to the first page, or from there to the result of a
 * cancellation. The facade is reset at the start and after a successful request, so the first page
 * then begins with fresh state.
 */
import { inject } from '@angular/core';

import { FLOW_NOOP, type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';

import { emergencyCashManagement } from '../debit-cards.flow-names';
import { EmergencyCashFacade } from './emergency-cash.facade';

const { steps } = emergencyCashManagement;

@FlowOf(emergencyCashManagement)
export class EmergencyCashManagementFlow extends FlowBase {
  private readonly facade = inject(EmergencyCashFacade);

  override async start(): Promise<FlowAnswer> {
    this.facade.reset();
    return FLOW_NOOP;
  }

  withdrawalAmountProcess({ name, data }: FlowEvent): void {
    if (name === FlowEvents.Next) this.goForward(steps.enterPin);
    // These events carry the name of the step they lead to, so the name is used as the target. The
    // data goes along because the failure page reads its message from it.
    if (name === steps.cancelWithdrawalSuccess || name === steps.cancelWithdrawalFail) this.goForward(name, data);
    if (name === FlowEvents.Back) this.endFlow();
  }

  /** The first page then finds the new request, and shows it. */
  enterPinProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Success) {
      // Has to come before the move, so that the page opens without the old amount and account.
      this.facade.reset();
      this.goForward(steps.withdrawalAmount);
    }
    // No reset here: the amount and account are still there when the customer returns.
    if (name === FlowEvents.Back) this.goBack(steps.withdrawalAmount);
    if (name === FlowEvents.Cancel) this.endFlow();
  }

  cancelWithdrawalSuccessProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Success || name === FlowEvents.Back) this.endFlow();
  }

  /**
   * Both result pages send the same events and end the flow alike.
   */
  cancelWithdrawalFailProcess(event: FlowEvent): void {
    this.cancelWithdrawalSuccessProcess(event);
  }
}
