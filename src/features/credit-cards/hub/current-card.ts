import { ErrorHandler, inject } from '@angular/core';
import { catchError, EMPTY, type Observable, tap } from 'rxjs';

import { Card } from '#api/records/credit-cards/card';
import { eventSender } from '#shared/page/event-sender';
import { type PageLoad, pageLoad } from '#shared/page/page-load';

import { CreditCardsFacade } from '../credit-cards.facade';
import { privateCreditCards } from '../credit-cards.flow-names';

/**
 * For a field of a card's page: loads the selected card anew, since a service may have changed it. `then` starts what
 * needs the card. The customer returns to the list if the bank no longer has it.
 */
export function currentCard(then: (card: Card) => void): PageLoad<Card | undefined> {
  const facade = inject(CreditCardsFacade);
  const send = eventSender(privateCreditCards);
  return pageLoad(() => facade.loadSelectedCard().pipe(tap((card) => (card ? then(card) : send('cards')))));
}

/** For a field of a page that works without this answer: it starts at `retry()`, and a failure is told in a notice. */
export function extraLoad<T>(request: () => Observable<T>): PageLoad<T> {
  const errorHandler = inject(ErrorHandler);
  const report = (failure: unknown) => {
    errorHandler.handleError(failure);
    return EMPTY;
  };
  return pageLoad(() => request().pipe(catchError(report)), { isLazy: true });
}
