import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';

import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest } from '#core/http/json-request';
import type { Response } from '#core/http/response';

@Injectable({ providedIn: 'root' })
export class LogoutApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  getLogout(options: ApiCallOptions = {}): Observable<Response> {
    return this.connection.request(jsonRequest('GET', `${this.api.prefix}/public/logout`, options));
  }
}
