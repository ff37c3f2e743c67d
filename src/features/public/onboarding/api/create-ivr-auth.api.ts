import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest } from '#core/http/json-request';

/** Sets the phone-banking PIN of a new customer. */
@Injectable({ providedIn: 'root' })
export class CreateIvrAuthApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  postCreateIvrAuth(options: ApiCallOptions): Observable<unknown> {
    const request = jsonRequest('POST', `${this.api.prefix}/auth/v1/createIvr`, options);
    return this.connection.request(request).pipe(map(({ json }) => json));
  }
}
