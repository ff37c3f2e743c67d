/*
 * Looks up the selected card among those that the risk service has blocked, and asks for its block
 * to be lifted. `loadBlockedCard` has to come first, because the `cardId` of the entry it finds is
 * the id that `unblockCard` needs. The card itself comes from the base class and must have been
 * selected before either call.
 */
import { inject, Injectable } from '@angular/core';
import { catchError, map, type Observable, of, switchMap } from 'rxjs';

import { RiskBlockedCard } from '#api/records/credit-cards/blocked-cards';
import type { TransactionResult } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { isDebit, numberOf } from '#shared/cards/card';
import { CardServiceFacade, CardServiceState } from '#shared/cards/card-service.facade';

import { TravelModeApi } from '../api/travel-mode.api';

/** A card that the bank's risk service has blocked. */
@Injectable({ providedIn: 'root' })
export class BlockedCardsFacade extends CardServiceFacade<CardServiceState> {
  private readonly transactions = inject(TransactionalUtil);
  private readonly travelModeApi = inject(TravelModeApi);

  constructor() {
    super(() => new CardServiceState());
  }

  /**
   * Whatever `isDebit` turns down counts as `CREDIT`. The lookup and the request both use this
   * value.
   */
  private get accountType(): string {
    return isDebit(this.selectedCard) ? 'DEBIT' : 'CREDIT';
  }

  /** The card as the risk service knows it, under an id of its own. A block that it doesn't list can't be lifted. */
  loadBlockedCard(): Observable<RiskBlockedCard | undefined> {
    // Read before the request, so that the answer is matched with the card that was selected at
    // the time of the call.
    const [number, type] = [numberOf(this.selectedCard), this.accountType];
    // Number and type must both agree. Without a match there is no second request and the result
    // is `undefined`; a failure of this first request goes on to the caller.
    return this.travelModeApi.getRiskBlockedCards().pipe(
      map(({ cards = [] }) =>
        cards.find(({ accountType, cardNumber }) => cardNumber === number && accountType === type),
      ),
      switchMap((entry) => (entry ? this.withTransactions(entry) : of(undefined))),
    );
  }

  unblockCard(riskBlockedId: string): Observable<TransactionResult<RiskBlockedCard>> {
    const card = this.selectedCard;
    const body = new RiskBlockedCard({
      alreadyExecuted: false,
      accountType: this.accountType,
      cardId: riskBlockedId,
      cardNumber: numberOf(card),
      shortName: isDebit(card) ? card.nameOnCard : card.nickName,
      status: 'UNLOCK',
    });
    return this.transactions.run({ ...this.travelModeApi.riskBlockedCardUpdates, body });
  }

  /** The transactions help to decide, but nothing depends on them. */
  private withTransactions(entry: RiskBlockedCard): Observable<RiskBlockedCard> {
    // The entry is copied into a new record with both lists added. If they can't be had, the entry
    // goes on as it was, and its `cardId` still allows the unblocking.
    return this.travelModeApi.getRiskBlockedCardsByCardId({ params: { cardId: `${entry.cardId}` } }).pipe(
      map(
        ({ completedTransactions, pendingTransactions }) =>
          new RiskBlockedCard({ ...entry.json(), completedTransactions, pendingTransactions }),
      ),
      catchError(() => of(entry)),
    );
  }
}
