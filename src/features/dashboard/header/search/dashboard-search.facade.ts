import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { Card } from '#api/records/credit-cards/card';
import { CardsPrivateApi } from '#shared/cards/api/cards-private.api';
import { CustomerFacade } from '#shared/session/customer-facade';

const TEXTS_KEPT = 5;

/** What the search looks through beside accounts and questions, and what was searched for until the logout. */
@Injectable({ providedIn: 'root' })
export class DashboardSearchFacade extends CustomerFacade<{ earlierTexts: readonly string[] }> {
  private readonly cardsApi = inject(CardsPrivateApi);

  constructor() {
    super(() => ({ earlierTexts: [] }));
  }

  /** The latest first. */
  get earlierTexts(): readonly string[] {
    return this.state.earlierTexts;
  }

  remember(text: string): void {
    this.state.earlierTexts = [...new Set([text.trim(), ...this.earlierTexts])].slice(0, TEXTS_KEPT);
  }

  getCreditCards(): Observable<Card[]> {
    return this.cardsApi.getCredit().pipe(map((cards) => cards.filter((card) => !card.isPrepaid)));
  }
}
