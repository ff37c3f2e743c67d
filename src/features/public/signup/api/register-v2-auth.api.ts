/*
 * Sends three sign-up requests under one path: validate, mfa and commit. Each method builds a JSON
 * request and passes it to the shared connection. Commit and validate turn the JSON of the answer
 * into a record, while mfa hands on the response as it came.
 */
import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { MfaValidationInfoResponse } from '#api/records/common/second-factor';
import { RegisterUserResponse } from '#api/records/public/registration';
import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest } from '#core/http/json-request';
import type { Response } from '#core/http/response';

/** The code of a sign-up, and the user name that it leads to. */
@Injectable({ providedIn: 'root' })
export class RegisterV2AuthApi {
  private readonly connection = inject(Connection);
  /**
   * The object is kept rather than its prefix, so each call reads the value that holds at that
   * moment.
   */
  private readonly api = inject(API_PREFIX);

  /**
   * With a prefix of '/api' the request goes to '/api/auth/v2/register/commit'. An error in the
   * stream skips the mapping and reaches the subscriber unchanged.
   */
  postCommit(options: ApiCallOptions): Observable<RegisterUserResponse> {
    const request = jsonRequest('POST', `${this.api.prefix}/auth/v2/register/commit`, options);
    return this.connection.request(request).pipe(map(({ json }) => new RegisterUserResponse(json)));
  }

  /**
   * Callers get the plain response, with no record made from its JSON.
   */
  putMfa(options: ApiCallOptions): Observable<Response> {
    return this.connection.request(jsonRequest('PUT', `${this.api.prefix}/auth/v2/register/mfa`, options));
  }

  postValidate(options: ApiCallOptions): Observable<MfaValidationInfoResponse> {
    const request = jsonRequest('POST', `${this.api.prefix}/auth/v2/register/validate`, options);
    return this.connection.request(request).pipe(map(({ json }) => new MfaValidationInfoResponse(json)));
  }
}
