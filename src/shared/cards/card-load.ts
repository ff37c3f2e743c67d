import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { catchError, NEVER, type Observable, throwIfEmpty } from 'rxjs';

import { ActiveFlow } from '#core/flows/active-flow';
import { QuiNotificationService } from '#kit/overlays/notification/notification.service';

import { type PageLoad, pageLoad } from '../page/page-load';

/** The bank has put another card in the place of the one that a service was opened for. The list of cards shows then. */
export const CARD_MOVED = 'cardMoved';

const moved = new Error(CARD_MOVED);

/**
 * For a field of a service's page: loads something of its card. A request that ends empty means that the bank has put
 * another card in its place. The customer reads so, and chooses anew.
 */
export function cardLoad<T>(request: () => Observable<T>): PageLoad<T> {
  const notifications = inject(QuiNotificationService);
  const activeFlow = inject(ActiveFlow);
  const translate = inject(TranslateService);
  const returnToList = (failure: unknown) => {
    if (failure !== moved) throw failure;
    notifications.info({ description: translate.instant('private.cards.moved') });
    activeFlow.sendEvent({ name: CARD_MOVED });
    return NEVER;
  };
  return pageLoad(() =>
    request().pipe(
      throwIfEmpty(() => moved),
      catchError(returnToList),
    ),
  );
}
