/*
 * Requests a card's PIN through a transaction and keeps it in the facade's state for the page to
 * read. Debit cards and all others have separate services with bodies of their own, but share the
 * handling of the answer.
 */
import { inject, Injectable } from '@angular/core';
import { type Observable, tap } from 'rxjs';

import { CardShowPin } from '#api/records/credit-cards/services';
import { DebitCardShowPin } from '#api/records/debit-cards/services';
import type { TransactionResult } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { CardsPrivateApi } from '#shared/cards/api/cards-private.api';
import { isDebit } from '#shared/cards/card';
import { CardServiceFacade, CardServiceState } from '#shared/cards/card-service.facade';

import { DebitPrivateApi } from '../api/debit-private.api';

class ViewPinState extends CardServiceState {
  cardPin?: string;
}

/** Has the bank release a card's PIN. */
@Injectable({ providedIn: 'root' })
export class ViewPinFacade extends CardServiceFacade<ViewPinState> {
  private readonly cardsApi = inject(CardsPrivateApi);
  private readonly debitApi = inject(DebitPrivateApi);
  private readonly transactions = inject(TransactionalUtil);

  constructor() {
    super(() => new ViewPinState());
  }

  /** A text: its leading zeros count. */
  get cardPin(): string | undefined {
    return this.state.cardPin;
  }

  showPin(): Observable<TransactionResult<DebitCardShowPin | CardShowPin>> {
    // The state is taken before the call, so the answer is written to the state object that was
    // current when the request was made.
    const { state, selectedCard: card } = this;
    // A prepaid card goes out as CREDIT whatever its own type, and so does a card without a type;
    // any other keeps its type.
    const call = isDebit(card)
      ? {
          ...this.debitApi.showPins,
          body: new DebitCardShowPin({ alreadyExecuted: false, type: 'SHOW_DEBITCARD_PIN', cardId: card.id }),
        }
      : {
          ...this.cardsApi.credit.showPins,
          body: new CardShowPin({
            alreadyExecuted: false,
            type: 'SHOW_CREDITCARD_PIN',
            card: { id: card.id, type: (!card.isPrepaid && card.type) || 'CREDIT' },
          }),
        };
    // The PIN is stored only when isSuccessMfa is set. Any other answer clears it, so a PIN from
    // an earlier request doesn't linger.
    return this.transactions
      .run<DebitCardShowPin | CardShowPin>(call)
      .pipe(tap(({ isSuccessMfa, record }) => (state.cardPin = isSuccessMfa ? record.cardPin : undefined)));
  }
}
