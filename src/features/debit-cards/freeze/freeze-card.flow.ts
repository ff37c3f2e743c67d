/*
 * Leads from the explanation to the page that sends the request, then ends; the request itself
 * belongs to the facade and that page.
 */
import { inject } from '@angular/core';

import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { CardServiceFlow } from '#shared/cards/card-service.flow';

import { privateFreezeCard } from '../debit-cards.flow-names';
import { FreezeCardFacade } from './freeze-card.facade';

const { steps } = privateFreezeCard;

@FlowOf(privateFreezeCard)
export class PrivateFreezeCardFlow extends CardServiceFlow {
  protected readonly facade = inject(FreezeCardFacade);

  firstProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Next) this.goForward(steps.init);
    if (name === FlowEvents.Back) this.endFlow();
  }

  /**
   * Whatever the event, done or cancelled, the flow ends here.
   */
  initProcess(): void {
    this.endFlow();
  }
}
