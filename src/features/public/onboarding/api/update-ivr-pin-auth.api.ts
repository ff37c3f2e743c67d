import { Injectable } from '@angular/core';
import type { Observable } from 'rxjs';

import type { ApiCallOptions } from '#core/http/json-request';
import type { Response } from '#core/http/response';
import { RestApi } from '#core/http/rest-api';

/** Changes the phone-banking PIN before the login. */
@Injectable({ providedIn: 'root' })
export class UpdateIvrPinAuthApi extends RestApi {
  protected readonly path = '/auth/v1/update_ivr_pin';

  postUpdateIvrPinAuth(options: ApiCallOptions): Observable<Response> {
    return this.send('POST', '', options);
  }
}
