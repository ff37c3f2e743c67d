/*
 * Requests a card's data from the bank and keeps what was released for the page that shows it. The
 * data is first fetched without the CVV, before the flow starts; the page asks again with it when
 * the customer wants to see it.
 */
import { inject, Injectable } from '@angular/core';
import { type Observable, tap } from 'rxjs';

import { CardDetailVirtual } from '#api/records/credit-cards/services';
import { DebitCardDetailVirtual } from '#api/records/debit-cards/services';
import type { TransactionResult } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { CardsPrivateApi } from '#shared/cards/api/cards-private.api';
import { isDebit } from '#shared/cards/card';
import { CardServiceFacade, CardServiceState } from '#shared/cards/card-service.facade';

type CardData = DebitCardDetailVirtual | CardDetailVirtual;

class CardDetailsState extends CardServiceState {
  /**
   * Unset until a request has passed the second factor.
   */
  released?: CardData;
}

/** Has the bank release a card's full number and, on request, its CVV. */
@Injectable({ providedIn: 'root' })
export class CardDetailsFacade extends CardServiceFacade<CardDetailsState> {
  private readonly cardsApi = inject(CardsPrivateApi);
  private readonly transactions = inject(TransactionalUtil);

  constructor() {
    super(() => new CardDetailsState());
  }

  get cardDetailsRequestData(): CardData | undefined {
    return this.state.released;
  }

  getCardDetails({ requiredCVV }: { requiredCVV: boolean }): Observable<TransactionResult<CardData>> {
    // The state is picked up before the request. If it has been replaced by the time the answer
    // arrives, the data lands in the old object and not with the next card.
    const { state, selectedCard: card } = this;
    const fields = { alreadyExecuted: false, card, requiredCVV };
    // The two kinds of card have separate calls and record types, but send the same three fields.
    const call = isDebit(card)
      ? { ...this.cardsApi.debit.virtualDetails, body: new DebitCardDetailVirtual(fields) }
      : { ...this.cardsApi.credit.virtualDetails, body: new CardDetailVirtual(fields) };
    // Without `isSuccessMfa` the data from before stays. The caller receives the result unchanged
    // in both cases.
    return this.transactions
      .run<CardData>(call)
      .pipe(tap(({ isSuccessMfa, record }) => isSuccessMfa && (state.released = record)));
  }
}
