import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { MfaValidationInfoResponse } from '#api/records/common/second-factor';
import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest } from '#core/http/json-request';

/** Begins a sign-up: the customer gets a code. */
@Injectable({ providedIn: 'root' })
export class RegisterV3AuthApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  /** Sends no body: the session knows whose id was checked. */
  postValidate({ headers }: ApiCallOptions = {}): Observable<MfaValidationInfoResponse> {
    const request = jsonRequest('POST', `${this.api.prefix}/auth/v3/register/validate`, { headers });
    return this.connection.request(request).pipe(map(({ json }) => new MfaValidationInfoResponse(json)));
  }
}
