import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { MfaValidationInfoResponse } from '#api/records/common/second-factor';
import { ForgotIdResponse } from '#api/records/public/recovery';
import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest } from '#core/http/json-request';

/** Tells customers their user name. */
@Injectable({ providedIn: 'root' })
export class ForgotIdAuthApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  postValidate(options: ApiCallOptions): Observable<MfaValidationInfoResponse> {
    const request = jsonRequest('POST', `${this.api.prefix}/auth/v1/forgotId/validate`, options);
    return this.connection.request(request).pipe(map(({ json }) => new MfaValidationInfoResponse(json)));
  }

  /** The right code brings the user name. */
  putMfa(options: ApiCallOptions): Observable<ForgotIdResponse> {
    const request = jsonRequest('PUT', `${this.api.prefix}/auth/v1/forgotId/mfa`, options);
    return this.connection.request(request).pipe(map(({ json }) => new ForgotIdResponse(json)));
  }
}
