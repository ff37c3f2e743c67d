import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { MfaValidationInfoResponse } from '#api/records/common/second-factor';
import { RegisterUserResponse } from '#api/records/public/registration';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { type Response } from '#core/http/response';
import { RestApi } from '#core/http/rest-api';

/** The code of a sign-up, and the user name that it leads to. */
@Injectable({ providedIn: 'root' })
export class RegisterV2AuthApi extends RestApi {
  protected readonly path = '/auth/v2/register';

  postCommit(options: ApiCallOptions): Observable<RegisterUserResponse> {
    return this.send('POST', '/commit', options).pipe(map(one(RegisterUserResponse)));
  }

  putMfa(options: ApiCallOptions): Observable<Response> {
    return this.send('PUT', '/mfa', options);
  }

  postValidate(options: ApiCallOptions): Observable<MfaValidationInfoResponse> {
    return this.send('POST', '/validate', options).pipe(map(one(MfaValidationInfoResponse)));
  }
}

/** Begins a sign-up: the customer gets a code. */
@Injectable({ providedIn: 'root' })
export class RegisterV3AuthApi extends RestApi {
  protected readonly path = '/auth/v3/register';

  /** Sends no body: the session knows whose id was checked. */
  postValidate({ headers }: ApiCallOptions = {}): Observable<MfaValidationInfoResponse> {
    return this.send('POST', '/validate', { headers }).pipe(map(one(MfaValidationInfoResponse)));
  }
}
