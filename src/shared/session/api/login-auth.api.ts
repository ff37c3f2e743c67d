/*
 * Sends a login code, checks it and posts the accepted terms, under the login paths of the bank's
 * API. LoginFacade has its codes sent by the v1 class and checked by the v2 class.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { SendOTPResponse } from '#api/records/common/otp';
import { MFAResponse } from '#api/records/common/second-factor';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** The one-time code of the login, and the terms that come with it. */
@Injectable({ providedIn: 'root' })
export class LoginAuthApi extends RestApi {
  protected readonly path = '/auth/v1/login';

  /** Sends a code to the customer's phone. */
  postMfa(options: ApiCallOptions): Observable<SendOTPResponse> {
    return this.send('POST', '/mfa', options).pipe(map(one(SendOTPResponse)));
  }

  putMfa(options: ApiCallOptions): Observable<unknown> {
    // Hands on the JSON as it came, without building a record from it.
    return this.send('PUT', '/mfa', options).pipe(map(({ json }) => json));
  }

  postMfaInfo(options: ApiCallOptions): Observable<MFAResponse> {
    return this.send('POST', '/mfaInfo', options).pipe(map(one(MFAResponse)));
  }

  /**
   * Takes only the headers from the options; a body or params given here would not be sent.
   */
  postTerms({ headers }: ApiCallOptions = {}): Observable<unknown> {
    return this.send('POST', '/terms', { headers }).pipe(map(({ json }) => json));
  }
}

@Injectable({ providedIn: 'root' })
export class LoginV2AuthApi extends RestApi {
  protected readonly path = '/auth/v2/login';

  /** Checks the code of a login. */
  putMfa(options: ApiCallOptions): Observable<unknown> {
    return this.send('PUT', '/mfa', options).pipe(map(({ json }) => json));
  }
}
