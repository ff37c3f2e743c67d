import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { PrivateUser } from '#api/records/common/user';
import { RegisterUserResponse } from '#api/records/public/registration';
import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest } from '#core/http/json-request';

/** The customer who has just logged in. Small, because it loads at the start; the users family has a service of its own. */
@Injectable({ providedIn: 'root' })
export class LoggedUserPrivateApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  getUsersPrivate(options: ApiCallOptions = {}): Observable<PrivateUser> {
    const request = jsonRequest('GET', `${this.api.prefix}/private/v1/users`, options);
    return this.connection.request(request).pipe(map(({ json }) => new PrivateUser(json)));
  }

  postUpgradeFullLogin(options: ApiCallOptions): Observable<RegisterUserResponse> {
    const request = jsonRequest('POST', `${this.api.prefix}/private/v1/users/upgrade_full_login`, options);
    return this.connection.request(request).pipe(map(({ json }) => new RegisterUserResponse(json)));
  }
}
