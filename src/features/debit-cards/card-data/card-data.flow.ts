/*
 * Keeps a single page open until the `dashboard` event or back ends the flow. Its facade is given
 * the card, and fetches the card's data, before the flow starts.
 */
import { inject } from '@angular/core';

import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { CardServiceFlow } from '#shared/cards/card-service.flow';

import { privateActivateCard } from '../debit-cards.flow-names';
import { CardDetailsFacade } from './card-details.facade';

@FlowOf(privateActivateCard)
export class PrivateActivateCardFlow extends CardServiceFlow {
  protected readonly facade = inject(CardDetailsFacade);

  detailsProcess({ name }: FlowEvent): void {
    if (name === privateActivateCard.events.dashboard || name === FlowEvents.Back) this.endFlow();
  }
}
