import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { UserCreationRest } from '#api/records/public/registration';
import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest } from '#core/http/json-request';

/** Gives a customer of the merged bank, or one who was away, a user name and a password. */
@Injectable({ providedIn: 'root' })
export class CreateUserV3AuthApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  postCreateUserV3Auth(options: ApiCallOptions): Observable<UserCreationRest> {
    const request = jsonRequest('POST', `${this.api.prefix}/auth/v3/createUser`, options);
    return this.connection.request(request).pipe(map(({ json }) => new UserCreationRest(json)));
  }
}
