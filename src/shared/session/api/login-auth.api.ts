import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { SendOTPResponse } from '#api/records/common/otp';
import { MFAResponse } from '#api/records/common/second-factor';
import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest } from '#core/http/json-request';

/** The one-time code of the login, and the terms that come with it. */
@Injectable({ providedIn: 'root' })
export class LoginAuthApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  /** Sends a code to the customer's phone. */
  postMfa(options: ApiCallOptions): Observable<SendOTPResponse> {
    const request = jsonRequest('POST', `${this.api.prefix}/auth/v1/login/mfa`, options);
    return this.connection.request(request).pipe(map(({ json }) => new SendOTPResponse(json)));
  }

  putMfa(options: ApiCallOptions): Observable<unknown> {
    const request = jsonRequest('PUT', `${this.api.prefix}/auth/v1/login/mfa`, options);
    return this.connection.request(request).pipe(map(({ json }) => json));
  }

  postMfaInfo(options: ApiCallOptions): Observable<MFAResponse> {
    const request = jsonRequest('POST', `${this.api.prefix}/auth/v1/login/mfaInfo`, options);
    return this.connection.request(request).pipe(map(({ json }) => new MFAResponse(json)));
  }

  postTerms({ headers }: ApiCallOptions = {}): Observable<unknown> {
    const request = jsonRequest('POST', `${this.api.prefix}/auth/v1/login/terms`, { headers });
    return this.connection.request(request).pipe(map(({ json }) => json));
  }
}
