import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { MfaValidationInfoResponse } from '#api/records/common/second-factor';
import { type ApiCallOptions, one } from '#core/http/json-request';
import type { Response } from '#core/http/response';
import { RestApi } from '#core/http/rest-api';

/** How customers prove who they are, and the password that they choose then. */
@Injectable({ providedIn: 'root' })
export class ResetPasswordAuthApi extends RestApi {
  protected readonly path = '/auth/v1/resetPassword';

  /** Checks a card and its PIN. */
  postValidate(options: ApiCallOptions): Observable<MfaValidationInfoResponse> {
    return this.send('POST', '/validate', options).pipe(map(one(MfaValidationInfoResponse)));
  }

  putMfa(options: ApiCallOptions): Observable<Response> {
    return this.send('PUT', '/mfa', options);
  }

  postCommit(options: ApiCallOptions): Observable<Response> {
    return this.send('POST', '/commit', options);
  }
}
