import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest } from '#core/http/json-request';

/** Whether the customer holds products of the bank. */
@Injectable({ providedIn: 'root' })
export class HasORLAProductsPrivateApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  getHasORLAProductsPrivate(options: ApiCallOptions = {}): Observable<unknown> {
    const request = jsonRequest('GET', `${this.api.prefix}/private/v1/hasORLAProducts`, options);
    return this.connection.request(request).pipe(map(({ json }) => json));
  }
}
