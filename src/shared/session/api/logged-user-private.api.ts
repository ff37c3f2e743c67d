import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { PrivateUser } from '#api/records/common/user';
import { RegisterUserResponse } from '#api/records/public/registration';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** The customer who has just logged in. Small, because it loads at the start; the users family has a service of its own. */
@Injectable({ providedIn: 'root' })
export class LoggedUserPrivateApi extends RestApi {
  protected readonly path = '/private/v1/users';

  getUsersPrivate(options?: ApiCallOptions): Observable<PrivateUser> {
    return this.send('GET', '', options).pipe(map(one(PrivateUser)));
  }

  postUpgradeFullLogin(options: ApiCallOptions): Observable<RegisterUserResponse> {
    return this.send('POST', '/upgrade_full_login', options).pipe(map(one(RegisterUserResponse)));
  }
}
