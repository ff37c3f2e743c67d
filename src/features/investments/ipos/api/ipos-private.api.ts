/*
 * Describes the IPO endpoints as typed calls. Reads go through send and are then mapped to record
 * classes, as a list or as a single record. Subscribing, selling and registering for a capital
 * increase are two-phase transactions instead, which a facade hands to the transaction runner
 * together with a body and a store.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import {
  InquiryIpoCompany,
  IpoCapitalIncreaseTransaction,
  IpoCompanyInfoResponse,
  IpoCompanyRecordResponse,
  IpoCompanySubscriptionTransaction,
  IpoSellingCompanyTransaction,
  MarketReminderTimeResponse,
} from '#api/records/investments/ipos';
import { type ApiCallOptions, listOf, one } from '#core/http/json-request';
import type { Response } from '#core/http/response';
import { RestApi } from '#core/http/rest-api';

/** Offerings of shares, what the customer holds from them, and the hours of the market. */
@Injectable({ providedIn: 'root' })
export class IposPrivateApi extends RestApi {
  protected readonly path = '/private/v1/ipos';

  /**
   * These are descriptions of a transaction and send nothing by themselves. IpoSellFacade, for
   * one, spreads sales into its transaction call and later asks the same object for the receipt.
   */
  readonly subscriptions = this.twoPhase(IpoCompanySubscriptionTransaction, '/subscriptionsRegister');
  readonly sales = this.twoPhase(IpoSellingCompanyTransaction, '/selling');
  readonly capitalIncreases = this.twoPhase(IpoCapitalIncreaseTransaction, '/capitalIncreaseRegistration');

  getSubscriptions(options?: ApiCallOptions): Observable<IpoCompanyInfoResponse[]> {
    return this.send('GET', '/subscriptions', options).pipe(map(listOf(IpoCompanyInfoResponse)));
  }
  /**
   * The options are required here, unlike for the lists, because they have to supply the index
   * that fills the placeholder in the path.
   */
  getSubscriptionsByIndex(options: ApiCallOptions): Observable<InquiryIpoCompany> {
    return this.send('GET', '/subscriptions/{{index}}', options).pipe(map(one(InquiryIpoCompany)));
  }
  getSellingCompany(options?: ApiCallOptions): Observable<IpoCompanyRecordResponse[]> {
    // The record class matters beyond typing: the IPO card tells a holding from an offering with
    // instanceof, so plain objects would be drawn as offerings.
    return this.send('GET', '/selling_company', options).pipe(map(listOf(IpoCompanyRecordResponse)));
  }
  getCapitalIncrease(options?: ApiCallOptions): Observable<IpoCompanyInfoResponse[]> {
    // Uses the same record class as the subscriptions, so a card treats these companies as
    // offerings too.
    return this.send('GET', '/capital_increase', options).pipe(map(listOf(IpoCompanyInfoResponse)));
  }
  getCapitalIncreaseByIndex(options: ApiCallOptions): Observable<InquiryIpoCompany> {
    return this.send('GET', '/capital_increase/{{index}}', options).pipe(map(one(InquiryIpoCompany)));
  }
  getOpenMarketReminderTime(options?: ApiCallOptions): Observable<MarketReminderTimeResponse> {
    return this.send('GET', '/open_market_reminder/time', options).pipe(map(one(MarketReminderTimeResponse)));
  }
  /**
   * The options are required because they carry the reminder's body. The answer is passed on as
   * the bare response, with no record made from it.
   */
  putOpenMarketReminder(options: ApiCallOptions): Observable<Response> {
    return this.send('PUT', '/open_market_reminder', options);
  }
}
