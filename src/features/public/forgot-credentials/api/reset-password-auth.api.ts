import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { MfaValidationInfoResponse } from '#api/records/common/second-factor';
import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest } from '#core/http/json-request';
import type { Response } from '#core/http/response';

/** How customers prove who they are, and the password that they choose then. */
@Injectable({ providedIn: 'root' })
export class ResetPasswordAuthApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  /** Checks a card and its PIN. */
  postValidate(options: ApiCallOptions): Observable<MfaValidationInfoResponse> {
    const request = jsonRequest('POST', `${this.api.prefix}/auth/v1/resetPassword/validate`, options);
    return this.connection.request(request).pipe(map(({ json }) => new MfaValidationInfoResponse(json)));
  }

  putMfa(options: ApiCallOptions): Observable<Response> {
    return this.connection.request(jsonRequest('PUT', `${this.api.prefix}/auth/v1/resetPassword/mfa`, options));
  }

  postCommit(options: ApiCallOptions): Observable<Response> {
    return this.connection.request(jsonRequest('POST', `${this.api.prefix}/auth/v1/resetPassword/commit`, options));
  }
}
