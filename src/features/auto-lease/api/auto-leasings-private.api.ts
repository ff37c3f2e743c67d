/*
 * Reads car leases, their fees and their transactions from the bank. The methods send a path below
 * `path`, with the double braces filled from `options.params`, and turn the answer into records.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { Account } from '#api/records/accounts/account';
import { AutoLeasingAccountDetails } from '#api/records/leases/auto-leases';
import { FeesResponse } from '#api/records/leases/settlement';
import { LoanTransactions } from '#api/records/personal-finance/loans';
import { type ApiCallOptions, listOf, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** The customer's car leases. */
@Injectable({ providedIn: 'root' })
export class AutoLeasingsPrivateApi extends RestApi {
  protected readonly path = '/private/v1/autoLeasings';

  /**
   * The path has no placeholder, so the options may be left out, unlike below.
   */
  getAutoLeasings(options?: ApiCallOptions): Observable<Account[]> {
    return this.send('GET', '', options).pipe(map(listOf(Account)));
  }
  getAutoLeasingsPrivateById(options: ApiCallOptions): Observable<AutoLeasingAccountDetails> {
    return this.send('GET', '/{{id}}', options).pipe(map(one(AutoLeasingAccountDetails)));
  }
  getFeesByAccountIndex(options: ApiCallOptions): Observable<FeesResponse> {
    return this.send('GET', '/fees/{{accountIndex}}', options).pipe(map(one(FeesResponse)));
  }
  getTransactionsSearchByDateById(options: ApiCallOptions): Observable<LoanTransactions[]> {
    // The search sends a POST, and the header marks it as a read. It stands after the spread, so
    // it replaces any headers that the caller gives, while params, query and body stay.
    const search = { ...options, headers: { 'X-HTTP-Method-Override': 'GET' } };
    return this.send('POST', '/{{id}}/transactions/search_by_date', search).pipe(map(listOf(LoanTransactions)));
  }
}
