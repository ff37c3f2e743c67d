import { inject } from '@angular/core';

import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { CardServiceFlow } from '#shared/cards/card-service.flow';

import { privateBankTriggeredBlock, stopReissueCardManagement } from '../debit-cards.flow-names';
import { BlockedCardsFacade } from './blocked-cards.facade';

const { events, flowName, steps } = privateBankTriggeredBlock;

@FlowOf(privateBankTriggeredBlock)
export class PrivateBankTriggeredBlockFlow extends CardServiceFlow {
  protected readonly facade = inject(BlockedCardsFacade);

  override cancel(): void {
    // The card stays, for a customer who comes back from stopping it.
  }

  /** The stop takes this flow's place, so that nobody is offered to unblock the card they have just reported stolen. */
  blockedCardOptionsProcess({ name }: FlowEvent): void {
    if (name === steps.unblockSuccess) this.goForward(name);
    if (name === stopReissueCardManagement.flowName)
      this.openFlow(stopReissueCardManagement, { returnTo: flowName }, { finish: true });
    if (name === events.close || name === FlowEvents.Back) this.endFlow();
  }

  unblockSuccessProcess({ name }: FlowEvent): void {
    if (name === events.done || name === FlowEvents.Back) this.endFlow();
  }
}
