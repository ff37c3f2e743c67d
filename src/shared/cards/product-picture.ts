import { inject, type Signal } from '@angular/core';
import { EMPTY, map, type Observable, switchMap } from 'rxjs';

import { AppFileService } from '#core/ui/app-file.service';

import { pageLoad } from '../page/page-load';
import { CardsPrivateApi } from './api/cards-private.api';
import { type AnyCard, isDebit } from './card';

/**
 * For a field of a screen: the address of the bank's picture for a card's product. It is absent for a debit card, until
 * it has come, and when it can't be had; `app-card-face` then shows its own.
 */
export function productPicture(card: AnyCard): Signal<string | undefined> {
  const load = productPictures();
  const productId = isDebit(card) ? undefined : card.productId;
  return pageLoad(() => (productId ? load(productId) : EMPTY)).value;
}

/** The same for products that a screen learns of later. */
export function productPictures(): (productId: string) => Observable<string> {
  const cardsApi = inject(CardsPrivateApi);
  const files = inject(AppFileService);
  return (productId) =>
    cardsApi.getImagesByProductId({ params: { productId } }).pipe(
      switchMap((bytes) => files.readFile(bytes)),
      map(({ fileContent }) => fileContent),
    );
}
