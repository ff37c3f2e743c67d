/*
 * Lists the purposes of transfers, with a separate list for personal transactions.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { KeyListPurposesResponse, PurposesResponse } from '#api/records/transfers/purposes';
import { type ApiCallOptions, listOf } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** What a transfer can be for. */
@Injectable({ providedIn: 'root' })
export class PurposesPrivateApi extends RestApi {
  protected readonly path = '/private/v1/purposes';

  getPurposesPrivate(options?: ApiCallOptions): Observable<PurposesResponse[]> {
    return this.send('GET', '', options).pipe(map(listOf(PurposesResponse)));
  }
  /**
   * The entries are `KeyListPurposesResponse`, not the `PurposesResponse` of the list above, so
   * the two results cannot stand in for each other.
   */
  getPersonalTransaction(options?: ApiCallOptions): Observable<KeyListPurposesResponse[]> {
    return this.send('GET', '/personal_transaction', options).pipe(map(listOf(KeyListPurposesResponse)));
  }
}
