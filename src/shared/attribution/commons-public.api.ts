import { Injectable } from '@angular/core';
import type { Observable } from 'rxjs';

import { type ApiCallOptions } from '#core/http/json-request';
import type { Response } from '#core/http/response';
import { RestApi } from '#core/http/rest-api';

/** What the bank takes from every phone, whoever holds it. */
@Injectable({ providedIn: 'root' })
export class CommonsPublicApi extends RestApi {
  protected readonly path = '/public/v1/commons';

  /** The body is an `AttributionRegistration`. */
  postAttribution(options: ApiCallOptions): Observable<Response> {
    return this.send('POST', '/attribution', options);
  }
}
