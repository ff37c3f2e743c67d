import { inject, type Signal } from '@angular/core';
import { EMPTY, map, switchMap } from 'rxjs';

import { AppFileService } from '#core/ui/app-file.service';

import { pageLoad } from '../page/page-load';
import { CardsPrivateApi } from './api/cards-private.api';
import { type AnyCard, isDebit } from './card';

/**
 * For a field of a screen: the address of the bank's picture for a card's product. It is absent for a debit card, until
 * it has come, and when it can't be had; `app-card-face` then shows its own.
 */
export function productPicture(card: AnyCard): Signal<string | undefined> {
  const cardsApi = inject(CardsPrivateApi);
  const files = inject(AppFileService);
  const productId = isDebit(card) ? undefined : card.productId;
  const bytes$ = productId ? cardsApi.getImagesByProductId({ params: { productId } }) : EMPTY;
  return pageLoad(() =>
    bytes$.pipe(
      switchMap((bytes) => files.readFile(bytes)),
      map(({ fileContent }) => fileContent),
    ),
  ).value;
}
