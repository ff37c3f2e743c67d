/*
 * Reads currencies as lists of key and description records, and looks up what belongs to a country
 * code.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { KeyDescriptionResponse } from '#api/records/common/key-description';
import { type ApiCallOptions, listOf } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** The currencies that money can be sent in. */
@Injectable({ providedIn: 'root' })
export class CurrenciesPrivateApi extends RestApi {
  protected readonly path = '/private/v1/currencies';

  getCurrenciesPrivate(options?: ApiCallOptions): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '', options).pipe(map(listOf(KeyDescriptionResponse)));
  }
  /**
   * Same record type as the full path above, so both lists can feed the same field.
   */
  getAllowForOpening(options?: ApiCallOptions): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/allow_for_opening', options).pipe(map(listOf(KeyDescriptionResponse)));
  }
  /**
   * No record class parses this answer: it is handed on as `unknown`, and the caller has to narrow
   * it before use.
   */
  getCountryCode(options: ApiCallOptions): Observable<unknown> {
    return this.send('GET', '/{{country_code}}/country_code', options).pipe(map(({ json }) => json));
  }
}
