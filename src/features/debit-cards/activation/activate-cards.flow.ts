/*
 * Steers the activation from the expiry date to the confirmation, and from there to another flow
 * or out. Events that a handler does not name have no effect in it.
 */
import { inject } from '@angular/core';

import { type FlowEvent, FlowEvents } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { CardServiceFlow } from '#shared/cards/card-service.flow';

import { activateCardsManagement, privateActivateCard } from '../debit-cards.flow-names';
import { CardActivationFacade } from './card-activation.facade';

@FlowOf(activateCardsManagement)
export class ActivateCardsManagementFlow extends CardServiceFlow {
  protected readonly facade = inject(CardActivationFacade);

  expiryDateProcess({ name }: FlowEvent): void {
    if (name === activateCardsManagement.steps.cardActivated) this.goForward(name);
    if (name === FlowEvents.Cancel || name === FlowEvents.Back) this.endFlow();
  }

  /**
   * Back ends the flow here as well, so it does not return to the form of an activation already
   * made.
   */
  cardActivatedProcess({ name }: FlowEvent): void {
    if (name === privateActivateCard.flowName) this.openFlow(privateActivateCard);
    if (name === FlowEvents.Cancel || name === FlowEvents.Back) this.endFlow();
  }
}
