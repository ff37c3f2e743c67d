import { ErrorHandler, inject } from '@angular/core';
import { firstValueFrom } from 'rxjs';

import { Card } from '#api/records/credit-cards/card';
import { FLOW_NOOP, FLOW_REFUSED, type FlowAnswer } from '#core/flows/flow-base';
import { type FlowData, Transition } from '#core/flows/flow-events';
import { CardServiceFlow } from '#shared/cards/card-service.flow';

import { cardIdIn } from './card-rules';
import { CreditCardsFacade } from './credit-cards.facade';

/** The base of a service for the selected credit card. It always begins at its first step, with nothing left of an earlier run. */
export abstract class CreditCardServiceFlow extends CardServiceFlow {
  private readonly errorHandler = inject(ErrorHandler);
  protected readonly creditCards = inject(CreditCardsFacade);

  override async start(data: FlowData): Promise<FlowAnswer> {
    const card = await this.cardNamedIn(data);
    if (!card) return FLOW_REFUSED;
    this.facade.select(card);
    return FLOW_NOOP;
  }

  protected leave(transition = Transition.Fade): void {
    if (this.flowManager.getCurrentFlow() === this) void this.flowManager.finishFlow(this, {}, { transition });
  }

  /** A link brings nothing but a `cardId`, so its card is taken from the list. */
  private async cardNamedIn({ card, cardId }: FlowData): Promise<Card | undefined> {
    if (card instanceof Card) return card;
    const id = cardIdIn(cardId);
    if (id === undefined || id === this.creditCards.selectedCard?.id) return this.creditCards.selectedCard;
    this.creditCards.openById(id);
    try {
      return await firstValueFrom(this.creditCards.loadSelectedCard());
    } catch (failure) {
      this.errorHandler.handleError(failure);
      return undefined;
    }
  }
}
