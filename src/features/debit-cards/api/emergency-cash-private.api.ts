import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest } from '#core/http/json-request';

/** Cash from a machine without a card. */
@Injectable({ providedIn: 'root' })
export class EmergencyCashPrivateApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  /** Whether the customer has signed up for it. */
  getRegistered(options: ApiCallOptions = {}): Observable<boolean> {
    const request = jsonRequest('GET', `${this.api.prefix}/private/v1/emergencyCash/registered`, options);
    return this.connection.request(request).pipe(map(({ json }) => json === true));
  }
}
