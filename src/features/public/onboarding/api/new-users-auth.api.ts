import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { type ApiCallOptions } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** Whether a new customer can have a user name. */
@Injectable({ providedIn: 'root' })
export class UsersV2AuthApi extends RestApi {
  protected readonly path = '/auth/v2/users';

  postIsFree(options: ApiCallOptions): Observable<unknown> {
    return this.send('POST', '/is_free', options).pipe(map(({ json }) => json));
  }

  getIsFreeByUsername(options: ApiCallOptions): Observable<unknown> {
    return this.send('GET', '/{{username}}/is_free', options).pipe(map(({ json }) => json));
  }
}

/** Whether a customer of the merged bank, or one who was away, can have a user name. */
@Injectable({ providedIn: 'root' })
export class UsersV3AuthApi extends RestApi {
  protected readonly path = '/auth/v3/users';

  postIsFree(options: ApiCallOptions): Observable<unknown> {
    return this.send('POST', '/is_free', options).pipe(map(({ json }) => json));
  }
}
