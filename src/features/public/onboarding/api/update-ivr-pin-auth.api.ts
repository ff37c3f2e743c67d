import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';

import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest } from '#core/http/json-request';
import type { Response } from '#core/http/response';

/** Changes the phone-banking PIN before the login. */
@Injectable({ providedIn: 'root' })
export class UpdateIvrPinAuthApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  postUpdateIvrPinAuth(options: ApiCallOptions): Observable<Response> {
    return this.connection.request(jsonRequest('POST', `${this.api.prefix}/auth/v1/update_ivr_pin`, options));
  }
}
