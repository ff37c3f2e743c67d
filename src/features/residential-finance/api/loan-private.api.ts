/*
 * Reads loans over HTTP: the list, one loan, and that loan's transactions. Paths are relative to
 * the base path, and listOf or one turns the answer into record objects.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { LoanAccount, LoanAccountDetail, LoanTransactions } from '#api/records/personal-finance/loans';
import { type ApiCallOptions, listOf, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** The customer's loans of every type. */
@Injectable({ providedIn: 'root' })
export class LoanPrivateApi extends RestApi {
  protected readonly path = '/private/v1/loans';

  getLoans(options?: ApiCallOptions): Observable<LoanAccount[]> {
    return this.send('GET', '', options).pipe(map(listOf(LoanAccount)));
  }
  /**
   * Options are required here, unlike in getLoans, because the path has an {{id}} to be filled
   * from them.
   */
  getLoansPrivateById(options: ApiCallOptions): Observable<LoanAccountDetail> {
    return this.send('GET', '/{{id}}', options).pipe(map(one(LoanAccountDetail)));
  }
  getTransactionsById(options: ApiCallOptions): Observable<LoanTransactions[]> {
    return this.send('GET', '/{{id}}/transactions', options).pipe(map(listOf(LoanTransactions)));
  }
}
