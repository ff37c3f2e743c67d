import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { KeyDescriptionResponse } from '#api/records/common/key-description';
import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest, listOf } from '#core/http/json-request';

/** The currencies in which a customer can open an account, gold among them. */
@Injectable({ providedIn: 'root' })
export class CurrenciesV2PrivateApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  getAllowForOpening(options?: ApiCallOptions): Observable<KeyDescriptionResponse[]> {
    const request = jsonRequest('GET', `${this.api.prefix}/private/v2/currencies/allow_for_opening`, options);
    return this.connection.request(request).pipe(map(listOf(KeyDescriptionResponse)));
  }
}
