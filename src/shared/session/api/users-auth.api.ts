import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { AuthUser } from '#api/records/common/second-factor';
import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest } from '#core/http/json-request';
import type { Response } from '#core/http/response';

/** User names and phone numbers of people who may not be able to log in yet. */
@Injectable({ providedIn: 'root' })
export class UsersAuthApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  getUsersAuth(options: ApiCallOptions = {}): Observable<AuthUser> {
    const request = jsonRequest('GET', `${this.api.prefix}/auth/v1/users`, options);
    return this.connection.request(request).pipe(map(({ json }) => new AuthUser(json)));
  }

  getExistsByUsername(options: ApiCallOptions): Observable<unknown> {
    const request = jsonRequest('GET', `${this.api.prefix}/auth/v1/users/{{username}}/exists`, options);
    return this.connection.request(request).pipe(map(({ json }) => json));
  }

  getIsFreeByUsername(options: ApiCallOptions): Observable<boolean> {
    const request = jsonRequest('GET', `${this.api.prefix}/auth/v1/users/{{username}}/is_free`, options);
    return this.connection.request(request).pipe(map(({ json }) => json));
  }

  postIsFree(options: ApiCallOptions): Observable<unknown> {
    const request = jsonRequest('POST', `${this.api.prefix}/auth/v1/users/is_free`, options);
    return this.connection.request(request).pipe(map(({ json }) => json));
  }

  postMobileNumber(options: ApiCallOptions): Observable<Response> {
    return this.connection.request(jsonRequest('POST', `${this.api.prefix}/auth/v1/users/mobile_number`, options));
  }
}
