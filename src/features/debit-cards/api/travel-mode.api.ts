/*
 * Calls the travel mode service for notices, the cards and countries they can concern, and cards
 * blocked for risk. Changes to notices and blocked cards are two-phase calls, while reads are
 * plain requests whose JSON is turned into records or lists of them.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { RiskBlockedCard, RiskBlockedCards } from '#api/records/credit-cards/blocked-cards';
import {
  TravelAutomaticNotice,
  TravelCard,
  TravelCountry,
  TravelNotice,
} from '#api/records/credit-cards/travel-notices';
import { type ApiCallOptions, listOf, one } from '#core/http/json-request';
import type { Response } from '#core/http/response';
import { RestApi } from '#core/http/rest-api';

/**
 * Options may be left out where the path is fixed, and are required where it has a placeholder to
 * fill.
 */
type Options = ApiCallOptions;

/** Travel notices, and cards that the bank has blocked for their risk. */
@Injectable({ providedIn: 'root' })
export class TravelModeApi extends RestApi {
  protected readonly path = '/private/v1/travelMode';

  readonly automaticNotices = this.twoPhase(TravelAutomaticNotice, '/automaticNotice');
  /**
   * The singular path is for a single notice in two phases; the list is read from the plural one.
   */
  readonly notices = this.twoPhase(TravelNotice, '/notice');
  readonly riskBlockedCardUpdates = this.twoPhase(RiskBlockedCard, '/riskBlockedCardUpdate');

  getCards(options?: Options): Observable<TravelCard[]> {
    return this.send('GET', '/cards', options).pipe(map(listOf(TravelCard)));
  }
  getCountries(options?: Options): Observable<TravelCountry[]> {
    return this.send('GET', '/countries', options).pipe(map(listOf(TravelCountry)));
  }
  /**
   * Answers the JSON untouched and typed as unknown, so a caller has to check its shape before
   * using it.
   */
  getAutomaticNotice(options?: Options): Observable<unknown> {
    return this.send('GET', '/automaticNotice', options).pipe(map(({ json }) => json));
  }

  getNotices(options?: Options): Observable<TravelNotice[]> {
    return this.send('GET', '/notices', options).pipe(map(listOf(TravelNotice)));
  }

  /**
   * Credit and debit cards have separate paths, so the caller must know the kind of card
   * beforehand.
   */
  getNoticeCreditByCardId(options: Options): Observable<TravelNotice[]> {
    return this.send('GET', '/notice/credit/{{cardId}}', options).pipe(map(listOf(TravelNotice)));
  }
  getNoticeDebitByCardId(options: Options): Observable<TravelNotice[]> {
    return this.send('GET', '/notice/debit/{{cardId}}', options).pipe(map(listOf(TravelNotice)));
  }
  /**
   * A deletion is a single POST here, without the two phases of creating a notice.
   */
  postDeleteByTravelNoticeId(options: Options): Observable<Response> {
    return this.send('POST', '/delete/{{travelNoticeId}}', options);
  }
  getRiskBlockedCards(options?: Options): Observable<RiskBlockedCards> {
    return this.send('GET', '/riskBlockedCards', options).pipe(map(one(RiskBlockedCards)));
  }
  getRiskBlockedCardsByCardId(options: Options): Observable<RiskBlockedCard> {
    return this.send('GET', '/riskBlockedCards/{{cardId}}', options).pipe(map(one(RiskBlockedCard)));
  }
}
