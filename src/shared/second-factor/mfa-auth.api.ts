import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { MfaEx } from '#api/records/common/second-factor';
import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest } from '#core/http/json-request';

/** The second factor of the transaction that waits for one. */
@Injectable({ providedIn: 'root' })
export class MfaAuthApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  getMfaAuth(options: ApiCallOptions = {}): Observable<MfaEx> {
    const request = jsonRequest('GET', `${this.api.prefix}/auth/v1/mfa`, options);
    return this.connection.request(request).pipe(map(({ json }) => new MfaEx(json)));
  }

  /** Asks for a code or checks one, by the `state` of the record. */
  patchMfaAuth(options: ApiCallOptions): Observable<unknown> {
    const request = jsonRequest('PATCH', `${this.api.prefix}/auth/v1/mfa`, options);
    return this.connection.request(request).pipe(map(({ json }) => json));
  }
}
