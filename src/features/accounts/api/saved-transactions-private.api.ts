/*
 * Reads, adds and removes bookmarked transactions under one base path. Callers supply the
 * request's details through the call options.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { AccountTransaction } from '#api/records/accounts/transactions';
import { type ApiCallOptions, listOf } from '#core/http/json-request';
import type { Response } from '#core/http/response';
import { RestApi } from '#core/http/rest-api';

/** The transactions of an account that the customer has bookmarked. The bank keeps them with those of the loans. */
@Injectable({ providedIn: 'root' })
export class SavedTransactionsPrivateApi extends RestApi {
  protected readonly path = '/private/v1/loans/transactions/saved';

  getTransactionsSaved(options: ApiCallOptions): Observable<AccountTransaction[]> {
    // Reading is a POST to the same address as saving; here the search option is set as well, and
    // the answer is turned into AccountTransaction records.
    return this.send('POST', '', options, { search: true, charset: true }).pipe(map(listOf(AccountTransaction)));
  }

  postTransactionsSaved(options: ApiCallOptions): Observable<Response> {
    return this.send('POST', '', options, { charset: true });
  }

  deleteTransactionsSaved(options: ApiCallOptions): Observable<Response> {
    // The path itself names the bookmark, by account and record id.
    return this.send('DELETE', '/{{accountId}}/{{nextRecordId}}', options);
  }
}
