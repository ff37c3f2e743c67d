import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { RegisterCheckIdResponse } from '#api/records/public/registration';
import { EnrollmentReferenceResponse } from '#api/records/settings/device-credentials';
import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest } from '#core/http/json-request';

/** What the bank finds out about people before they have a user name. */
@Injectable({ providedIn: 'root' })
export class RegisterPublicApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  postChooseType(options: ApiCallOptions): Observable<RegisterCheckIdResponse> {
    return this.check('chooseType', options);
  }

  /** Whose id this is, and what this person can do next. */
  postId(options: ApiCallOptions): Observable<RegisterCheckIdResponse> {
    return this.check('id', options);
  }

  /** Names a new attempt to register. */
  getReference(options: ApiCallOptions = {}): Observable<EnrollmentReferenceResponse> {
    const request = jsonRequest('GET', `${this.api.prefix}/public/v1/register/reference`, options);
    return this.connection.request(request).pipe(map(({ json }) => new EnrollmentReferenceResponse(json)));
  }

  private check(path: string, options: ApiCallOptions): Observable<RegisterCheckIdResponse> {
    const request = jsonRequest('POST', `${this.api.prefix}/public/v1/register/${path}`, options);
    return this.connection.request(request).pipe(map(({ json }) => new RegisterCheckIdResponse(json)));
  }
}
