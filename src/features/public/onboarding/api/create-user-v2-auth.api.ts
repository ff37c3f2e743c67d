import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { CreateUser } from '#api/records/public/registration';
import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest } from '#core/http/json-request';

/** Gives a new customer a user name and a password. */
@Injectable({ providedIn: 'root' })
export class CreateUserV2AuthApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  postCreateUserV2Auth(options: ApiCallOptions): Observable<CreateUser> {
    const request = jsonRequest('POST', `${this.api.prefix}/auth/v2/createUser`, options);
    return this.connection.request(request).pipe(map(({ json }) => new CreateUser(json)));
  }
}
