/*
 * Checks a login code with a PUT that it builds itself: jsonRequest gets the full path, Connection
 * sends it, and the caller receives the bare JSON. The prefix is read at each call.
 */
import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest } from '#core/http/json-request';

@Injectable({ providedIn: 'root' })
export class LoginV2AuthApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  /** Checks the code of a login. */
  putMfa(options: ApiCallOptions): Observable<unknown> {
    const request = jsonRequest('PUT', `${this.api.prefix}/auth/v2/login/mfa`, options);
    return this.connection.request(request).pipe(map(({ json }) => json));
  }
}
