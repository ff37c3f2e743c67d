/*
 * Reads and changes car leases over one base path. The reading methods turn the JSON of the answer
 * into records, as a list or as a single one, while the PATCH methods hand back the plain
 * response. Names in double braces within a path are parameters that the caller has to supply in
 * the options.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { Account } from '#api/records/accounts/account';
import { AlAccountDetailsRest, AutoLeasingAccountDetails } from '#api/records/leases/auto-leases';
import { FeesResponse } from '#api/records/leases/settlement';
import { LoanTransactions } from '#api/records/personal-finance/loans';
import { type ApiCallOptions, listOf, one } from '#core/http/json-request';
import type { Response } from '#core/http/response';
import { RestApi } from '#core/http/rest-api';

/** The customer's car leases. */
@Injectable({ providedIn: 'root' })
export class AutoLeasingsPrivateApi extends RestApi {
  protected readonly path = '/private/v1/autoLeasings';

  /**
   * The options may be left out here because the path has no placeholder to fill.
   */
  getAutoLeasingsPrivate(options?: ApiCallOptions): Observable<Account[]> {
    return this.send('GET', '', options).pipe(map(listOf(Account)));
  }
  getAutoLeasingsPrivateById(options: ApiCallOptions): Observable<AutoLeasingAccountDetails> {
    return this.send('GET', '/{{id}}', options).pipe(map(one(AutoLeasingAccountDetails)));
  }
  getFeesByAccountIndex(options: ApiCallOptions): Observable<FeesResponse> {
    return this.send('GET', '/fees/{{accountIndex}}', options).pipe(map(one(FeesResponse)));
  }
  getTransactionsSearchByDateById(options: ApiCallOptions): Observable<LoanTransactions[]> {
    // A POST that reads: it is marked as a search and yields the same records as the plain GET of
    // transactions.
    return this.send('POST', '/{{id}}/transactions/search_by_date', options, { search: true }).pipe(
      map(listOf(LoanTransactions)),
    );
  }
  getDetailsById(options: ApiCallOptions): Observable<AlAccountDetailsRest> {
    return this.send('GET', '/details/{{id}}', options).pipe(map(one(AlAccountDetailsRest)));
  }
  getTransactionsById(options: ApiCallOptions): Observable<LoanTransactions[]> {
    return this.send('GET', '/{{id}}/transactions', options).pipe(map(listOf(LoanTransactions)));
  }
  patchPrimaryById(options: ApiCallOptions): Observable<Response> {
    // `body` comes after the spread, so a body that the caller passes is dropped. The id in the
    // path is enough.
    return this.send('PATCH', '/{{id}}/primary', { ...options, body: undefined });
  }
  patchUpdateVisibilityById(options: ApiCallOptions): Observable<Response> {
    return this.send('PATCH', '/{{id}}/update_visibility', options);
  }
  patchUpdateAccountNickname(options: ApiCallOptions): Observable<Response> {
    // No id in the path, so the options must say which account gets the nickname.
    return this.send('PATCH', '/update_account_nickname', options);
  }
}
