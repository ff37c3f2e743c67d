import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';

import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest } from '#core/http/json-request';
import type { Response } from '#core/http/response';

/** Gives an existing customer another user name before the login. */
@Injectable({ providedIn: 'root' })
export class ChangeUserIdAuthApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  postChangeUserIdAuth(options: ApiCallOptions): Observable<Response> {
    return this.connection.request(jsonRequest('POST', `${this.api.prefix}/auth/v1/change_user_id`, options));
  }
}
