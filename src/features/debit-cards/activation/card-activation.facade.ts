/*
 * Sends the activation of a card, along one of two routes. A debit card is passed in by the caller
 * and goes to the debit service, while a prepaid or credit card is the one selected in the shared
 * state and goes to the second version of the cards service.
 */
import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';

import { CardActivate } from '#api/records/credit-cards/services';
import type { DebitCard } from '#api/records/debit-cards/card';
import { DebitCardActivate } from '#api/records/debit-cards/services';
import type { TransactionResult } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { CardsPrivateApi } from '#shared/cards/api/cards-private.api';
import { CardServiceFacade, CardServiceState } from '#shared/cards/card-service.facade';

import { CardsV2PrivateApi } from '../api/cards-v2-private.api';
import type { CardExpiry } from './card-expiry';

/** Makes a delivered card usable. */
@Injectable({ providedIn: 'root' })
export class CardActivationFacade extends CardServiceFacade<CardServiceState> {
  private readonly cardsApi = inject(CardsPrivateApi);
  private readonly cardsV2Api = inject(CardsV2PrivateApi);
  private readonly transactions = inject(TransactionalUtil);

  constructor() {
    super(() => new CardServiceState());
  }

  /** A debit card needs nothing but the second factor. */
  createNewCardActivate(card: DebitCard): Observable<TransactionResult<DebitCardActivate>> {
    return this.transactions.run({
      ...this.cardsApi.debit.activate,
      body: new DebitCardActivate({ alreadyExecuted: false, card }),
    });
  }

  /** For a prepaid or a credit card: the printed date shows that the customer holds it. */
  activatePrepaidCard(expiry: CardExpiry | undefined): Observable<TransactionResult<CardActivate>> {
    const card = this.selectedCard;
    // The selected card must be set, because its id is read here. An expiry of "08/29" adds
    // expMonth 8 and expYear 29, with the year left at two digits; an undefined expiry spreads to
    // nothing, so both fields are then not set from it.
    const body = new CardActivate({ alreadyExecuted: false, card, idCard: card.id, ...expiry });
    return this.transactions.run({ ...this.cardsV2Api.activations, body });
  }
}
