/*
 * Asks about user names and phone numbers under one path. Depending on the method, the caller gets
 * an AuthUser record, the bare JSON or the whole response.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { AuthUser } from '#api/records/common/second-factor';
import { type ApiCallOptions, one } from '#core/http/json-request';
import type { Response } from '#core/http/response';
import { RestApi } from '#core/http/rest-api';

/** User names and phone numbers of people who may not be able to log in yet. */
@Injectable({ providedIn: 'root' })
export class UsersAuthApi extends RestApi {
  protected readonly path = '/auth/v1/users';

  getUsersAuth(options?: ApiCallOptions): Observable<AuthUser> {
    return this.send('GET', '', options).pipe(map(one(AuthUser)));
  }

  getExistsByUsername(options: ApiCallOptions): Observable<unknown> {
    return this.send('GET', '/{{username}}/exists', options).pipe(map(({ json }) => json));
  }

  /**
   * The name goes in as a path parameter: params with username 'x' give /auth/v1/users/x/is_free.
   * The boolean is the JSON of the answer as it came.
   */
  getIsFreeByUsername(options: ApiCallOptions): Observable<boolean> {
    return this.send('GET', '/{{username}}/is_free', options).pipe(map(({ json }) => json));
  }

  postIsFree(options: ApiCallOptions): Observable<unknown> {
    return this.send('POST', '/is_free', options).pipe(map(({ json }) => json));
  }

  postMobileNumber(options: ApiCallOptions): Observable<Response> {
    return this.send('POST', '/mobile_number', options);
  }
}
