import { inject, Injectable } from '@angular/core';
import { catchError, defaultIfEmpty, type Observable, of, ReplaySubject, throwError } from 'rxjs';

import { DebitCardFreeze, FreezeCardRequest } from '#api/records/debit-cards/services';
import { ToldFailure } from '#core/http/response';
import { CardsPrivateApi } from '#shared/cards/api/cards-private.api';
import { isDebit } from '#shared/cards/card';
import { CardServiceFacade, CardServiceState } from '#shared/cards/card-service.facade';
import { canFreeze, canUnfreeze } from '#shared/cards/card-status';

/** Freezes a card, or lifts the freeze. It needs no second factor. */
@Injectable({ providedIn: 'root' })
export class FreezeCardFacade extends CardServiceFacade<CardServiceState> {
  private readonly cardsApi = inject(CardsPrivateApi);
  /** Not in the state: it outlives the flow, which can be left while the request runs. */
  private lastRequest$: Observable<unknown> = of(true);

  constructor() {
    super(() => new CardServiceState());
  }

  /** Once subscribed, the request runs to its end. */
  pathFreezeUnfreeze(): Observable<unknown> {
    const card = this.selectedCard;
    if (!canFreeze(card) && !canUnfreeze(card)) return throwError(() => new ToldFailure("Can't freeze this card"));
    const operation = canFreeze(card) ? 'FREEZE' : 'UNFREEZE';
    const request$ = isDebit(card)
      ? this.cardsApi.postDebitFreezeCard({ body: new DebitCardFreeze({ card, reason: operation }) })
      : this.cardsApi.patchCreditFreezeByCardId({
          params: { cardId: `${card.id}` },
          body: new FreezeCardRequest({ card, operation, reason: 'L' }),
        });
    const answer = new ReplaySubject<unknown>(1);
    request$.subscribe(answer);
    this.lastRequest$ = answer;
    return answer.asObservable();
  }

  /** Emits when no request is under way. A list of cards waits for it. */
  whenSettled(): Observable<unknown> {
    return this.lastRequest$.pipe(
      catchError(() => of(false)),
      defaultIfEmpty(false),
    );
  }
}
