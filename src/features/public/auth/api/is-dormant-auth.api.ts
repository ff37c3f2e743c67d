import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest } from '#core/http/json-request';

@Injectable({ providedIn: 'root' })
export class IsDormantAuthApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  /** Whether the customer has not used the bank for so long that the accounts must be woken first. */
  getIsDormantAuth(options: ApiCallOptions = {}): Observable<unknown> {
    const request = jsonRequest('GET', `${this.api.prefix}/auth/v1/is_dormant`, options);
    return this.connection.request(request).pipe(map(({ json }) => json));
  }
}
