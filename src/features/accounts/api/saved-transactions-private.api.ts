import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { AccountTransaction } from '#api/records/accounts/transactions';
import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest, listOf } from '#core/http/json-request';
import type { Response } from '#core/http/response';

const path = '/private/v1/loans/transactions/saved';

/** The transactions of an account that the customer has bookmarked. The bank keeps them with those of the loans. */
@Injectable({ providedIn: 'root' })
export class SavedTransactionsPrivateApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  getTransactionsSaved(options: ApiCallOptions): Observable<AccountTransaction[]> {
    const request = jsonRequest('POST', this.api.prefix + path, options, { search: true, charset: true });
    return this.connection.request(request).pipe(map(listOf(AccountTransaction)));
  }

  postTransactionsSaved(options: ApiCallOptions): Observable<Response> {
    return this.connection.request(jsonRequest('POST', this.api.prefix + path, options, { charset: true }));
  }

  deleteTransactionsSaved(options: ApiCallOptions): Observable<Response> {
    const url = `${this.api.prefix}${path}/{{accountId}}/{{nextRecordId}}`;
    return this.connection.request(jsonRequest('DELETE', url, options));
  }
}
