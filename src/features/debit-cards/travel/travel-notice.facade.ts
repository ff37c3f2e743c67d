/*
 * Loads, saves and deletes the travel notices of the selected card. The card decides which notice
 * list is asked for and which of the travel service's cards match it. The matches go to the page
 * with the countries, and come back with the trip when a notice is created. Saving runs as a
 * transaction, while deleting is a plain call backed by a look at the list.
 */
import { inject, Injectable } from '@angular/core';
import { filter, forkJoin, map, type Observable } from 'rxjs';

import { type TravelCard, type TravelCountry, TravelNotice } from '#api/records/credit-cards/travel-notices';
import { toChooseFrom } from '#core/http/response';
import { acceptIfDone } from '#core/records/single-requests';
import type { TransactionResult } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { isDebit, numberOf } from '#shared/cards/card';
import { CardServiceFacade, CardServiceState } from '#shared/cards/card-service.facade';

import { TravelModeApi } from '../api/travel-mode.api';

/** Where and when; days are written 2026-03-05. */
export interface Trip {
  readonly destinations: readonly TravelCountry[];
  readonly startDate?: string | null;
  readonly endDate?: string | null;
}

/** Tells the bank where a card will be used abroad. */
@Injectable({ providedIn: 'root' })
export class TravelNoticeFacade extends CardServiceFacade<CardServiceState> {
  private readonly transactions = inject(TransactionalUtil);
  private readonly travelModeApi = inject(TravelModeApi);

  constructor() {
    super(() => new CardServiceState());
  }

  loadTravelNotices(): Observable<TravelNotice[]> {
    const options = { params: { cardId: `${this.selectedCard.id}` } };
    return isDebit(this.selectedCard)
      ? this.travelModeApi.getNoticeDebitByCardId(options)
      : this.travelModeApi.getNoticeCreditByCardId(options);
  }

  /**
   * The countries, and the selected card as the travel service knows it. That has types of its own, and may leave the
   * number out.
   */
  loadChoices(): Observable<{ countries: TravelCountry[]; cards: TravelCard[] }> {
    const card = this.selectedCard;
    // Ids repeat across kinds of card, so the kind must agree too. The id is compared as text, 3
    // against '3', and the last four digits count only if the service sends a number:
    // 510000******0016 and a number ending in 0016 agree.
    const isSelected = ({ cardNumber, idCard, type }: TravelCard) =>
      idCard === `${card.id}` &&
      (type === 'DEBIT' || type === 'VIRTUAL_DEBIT') === isDebit(card) &&
      (!cardNumber || cardNumber.slice(-4) === numberOf(card).slice(-4));
    // Answers once both calls are complete, and fails if either does. An empty country list is an
    // error, but no matching card is a valid empty list, which the form page explains to the
    // customer.
    return forkJoin({
      countries: this.travelModeApi.getCountries().pipe(map(toChooseFrom)),
      cards: this.travelModeApi.getCards().pipe(map((cards) => cards.filter(isSelected))),
    });
  }

  /** With `edited`, the new notice replaces that one. */
  createNewTravelNotice(
    trip: Trip,
    cards: readonly TravelCard[],
    edited?: TravelNotice,
  ): Observable<TransactionResult<TravelNotice>> {
    // Without an edited notice the id is undefined, so the body names no notice to replace.
    const body = new TravelNotice({ alreadyExecuted: false, ...trip, cards, travelNoticeId: edited?.travelNoticeId });
    return this.transactions.run({ ...this.travelModeApi.notices, body });
  }

  doDeleteTravelNotice({ travelNoticeId: deleted }: TravelNotice): Observable<unknown> {
    // Emits only if a freshly loaded list no longer holds the id; a list that still has it is
    // filtered out and gives no value.
    const findDeleted = () =>
      this.loadTravelNotices().pipe(
        filter((notices) => !notices.some(({ travelNoticeId }) => travelNoticeId === deleted)),
      );
    return this.travelModeApi
      .postDeleteByTravelNoticeId({ params: { travelNoticeId: `${deleted}` } })
      .pipe(acceptIfDone<unknown>(findDeleted));
  }
}
