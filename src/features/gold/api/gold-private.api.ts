import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { KeyDescriptionResponse } from '#api/records/common/key-description';
import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest, listOf } from '#core/http/json-request';

/** What the bank offers around gold. */
@Injectable({ providedIn: 'root' })
export class GoldPrivateApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  /** What customers open a gold account for. */
  getReasons(options?: ApiCallOptions): Observable<KeyDescriptionResponse[]> {
    const request = jsonRequest('GET', `${this.api.prefix}/private/v1/gold/reasons`, options);
    return this.connection.request(request).pipe(map(listOf(KeyDescriptionResponse)));
  }
}
