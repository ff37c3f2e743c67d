import { inject, Injectable } from '@angular/core';
import {
  catchError,
  defaultIfEmpty,
  defer,
  EMPTY,
  filter,
  merge,
  type Observable,
  of,
  ReplaySubject,
  switchMap,
  takeUntil,
  tap,
  throwError,
  timer,
} from 'rxjs';

import { DebitCardFreeze, FreezeCardRequest } from '#api/records/debit-cards/services';
import { ToldFailure } from '#core/http/response';
import { acceptIfDone } from '#core/records/single-requests';
import { CardsPrivateApi } from '#shared/cards/api/cards-private.api';
import { type AnyCard, isDebit, isSameCard } from '#shared/cards/card';
import { CardServiceFacade, CardServiceState } from '#shared/cards/card-service.facade';
import { canFreeze, canUnfreeze } from '#shared/cards/card-status';

/** How long a list of cards waits for a freeze that was left running. */
const LIST_PATIENCE_MS = 3000;

class FreezeCardState extends CardServiceState {
  answer$?: Observable<unknown>;
}

/** Freezes a card, or lifts the freeze. It needs no second factor. */
@Injectable({ providedIn: 'root' })
export class FreezeCardFacade extends CardServiceFacade<FreezeCardState> {
  private readonly cardsApi = inject(CardsPrivateApi);
  /** Not in the state: it outlives the flow, which can be left while the request runs. */
  private lastRequest$: Observable<unknown> = of(true);

  constructor() {
    super(() => new FreezeCardState());
  }

  /** One request, which runs to its end. A page that comes back after another flow gets the same answer. */
  pathFreezeUnfreeze(): Observable<unknown> {
    return (this.state.answer$ ??= this.send());
  }

  /**
   * Loads cards as they are after the last request. If that takes long, they come as the bank lists them meanwhile, and
   * once more when it is over.
   */
  afterFreeze<T>(load: () => Observable<T>): Observable<T> {
    return defer(() => {
      let isShown = false;
      const settled$ = this.lastRequest$.pipe(
        catchError(() => of(false)),
        defaultIfEmpty(false),
      );
      return merge(settled$, timer(LIST_PATIENCE_MS).pipe(takeUntil(settled$))).pipe(
        switchMap(load),
        tap(() => (isShown = true)),
        catchError((failure: unknown) => (isShown ? EMPTY : throwError(() => failure))),
      );
    });
  }

  private send(): Observable<unknown> {
    const card = this.selectedCard;
    if (!canFreeze(card) && !canUnfreeze(card)) return throwError(() => new ToldFailure("Can't freeze this card"));
    const operation = canFreeze(card) ? 'FREEZE' : 'UNFREEZE';
    const request$ = isDebit(card)
      ? this.cardsApi.postDebitFreezeCard({ body: new DebitCardFreeze({ card, reason: operation }) })
      : this.cardsApi.patchCreditFreezeByCardId({
          params: { cardId: `${card.id}` },
          body: new FreezeCardRequest({ card, operation, reason: 'L' }),
        });
    const isChanged = operation === 'FREEZE' ? canUnfreeze : canFreeze;
    const findChanged = () => {
      const cards$: Observable<AnyCard[]> = isDebit(card) ? this.cardsApi.getDebit() : this.cardsApi.getCredit();
      return cards$.pipe(filter((cards) => cards.some((one) => isSameCard(one, card) && isChanged(one))));
    };
    const answer = new ReplaySubject<unknown>(1);
    request$.pipe(acceptIfDone<unknown>(findChanged)).subscribe(answer);
    this.lastRequest$ = answer;
    return answer.asObservable();
  }
}
