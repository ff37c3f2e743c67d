import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { CreateUser, UserCreationRest } from '#api/records/public/registration';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** Gives a new customer a user name and a password. */
@Injectable({ providedIn: 'root' })
export class CreateUserV2AuthApi extends RestApi {
  protected readonly path = '/auth/v2/createUser';

  postCreateUserV2Auth(options: ApiCallOptions): Observable<CreateUser> {
    return this.send('POST', '', options).pipe(map(one(CreateUser)));
  }
}

/** Gives a customer of the merged bank, or one who was away, a user name and a password. */
@Injectable({ providedIn: 'root' })
export class CreateUserV3AuthApi extends RestApi {
  protected readonly path = '/auth/v3/createUser';

  postCreateUserV3Auth(options: ApiCallOptions): Observable<UserCreationRest> {
    return this.send('POST', '', options).pipe(map(one(UserCreationRest)));
  }
}
