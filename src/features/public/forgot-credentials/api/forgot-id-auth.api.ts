import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { MfaValidationInfoResponse } from '#api/records/common/second-factor';
import { ForgotIdResponse } from '#api/records/public/recovery';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** Tells customers their user name. */
@Injectable({ providedIn: 'root' })
export class ForgotIdAuthApi extends RestApi {
  protected readonly path = '/auth/v1/forgotId';

  postValidate(options: ApiCallOptions): Observable<MfaValidationInfoResponse> {
    return this.send('POST', '/validate', options).pipe(map(one(MfaValidationInfoResponse)));
  }

  /** The right code brings the user name. */
  putMfa(options: ApiCallOptions): Observable<ForgotIdResponse> {
    return this.send('PUT', '/mfa', options).pipe(map(one(ForgotIdResponse)));
  }
}
