import { FlowOf } from '#core/flows/flow-of';
import { privateActivateCard } from '../debit-cards.flow-names';
import { CardServiceFlow } from '../card-service.flow';
import { inject } from '@angular/core';
import { CardDetailsFacade } from './card-details.facade';
import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';

@FlowOf(privateActivateCard)
export class PrivateActivateCardFlow extends CardServiceFlow {
  protected readonly facade = inject(CardDetailsFacade);

  detailsProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Back) this.endFlow();
  }
}
