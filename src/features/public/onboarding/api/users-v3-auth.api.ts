import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest } from '#core/http/json-request';

/** Whether a customer of the merged bank, or one who was away, can have a user name. */
@Injectable({ providedIn: 'root' })
export class UsersV3AuthApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  postIsFree(options: ApiCallOptions): Observable<unknown> {
    const request = jsonRequest('POST', `${this.api.prefix}/auth/v3/users/is_free`, options);
    return this.connection.request(request).pipe(map(({ json }) => json));
  }
}
