import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';

import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest } from '#core/http/json-request';
import type { Response } from '#core/http/response';

/** What the bank takes from every phone, whoever holds it. */
@Injectable({ providedIn: 'root' })
export class CommonsPublicApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  /** The body is an `AttributionRegistration`. */
  postAttribution(options: ApiCallOptions): Observable<Response> {
    return this.connection.request(jsonRequest('POST', `${this.api.prefix}/public/v1/commons/attribution`, options));
  }
}
