/*
 * Steers a prepaid card top-up from the form to the success page and out again. Each process
 * method takes the events of one step and either moves on or ends the flow. An event that a step
 * doesn't test for changes nothing.
 */
import { inject } from '@angular/core';

import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { CardServiceFlow } from '#shared/cards/card-service.flow';

import { prepaidCardTopUpManagement } from '../debit-cards.flow-names';
import { PrepaidCardTopUpFacade } from './prepaid-card-top-up.facade';

@FlowOf(prepaidCardTopUpManagement)
export class PrepaidCardTopUpManagementFlow extends CardServiceFlow {
  protected readonly facade = inject(PrepaidCardTopUpFacade);

  /**
   * Since this doesn't call the inherited cancel, none of what that one does happens here.
   */
  override cancel(): void {
    // The facade keeps the account for the next top-up.
  }

  initProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next) this.goForward(prepaidCardTopUpManagement.steps.prepaidCardTopUpSuccess);
    if (name === FlowEvents.Back) this.endFlow();
  }

  /**
   * Both events end the flow, so nobody returns from the result to the form.
   */
  successProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Success || name === FlowEvents.Back) this.endFlow();
  }
}
