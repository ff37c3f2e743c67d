import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import {
  FingerPrintEnrollmentReferenceResponse,
  RegisterFingerPrintResponse,
} from '#api/records/settings/device-credentials';
import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest } from '#core/http/json-request';

/** Registers a device for the login by fingerprint or face. */
@Injectable({ providedIn: 'root' })
export class FingerAuthApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  getReference(options: ApiCallOptions = {}): Observable<FingerPrintEnrollmentReferenceResponse> {
    const request = jsonRequest('GET', `${this.api.prefix}/auth/v1/finger/reference`, options);
    return this.connection.request(request).pipe(map(({ json }) => new FingerPrintEnrollmentReferenceResponse(json)));
  }

  postFingerAuth(options: ApiCallOptions): Observable<RegisterFingerPrintResponse> {
    const request = jsonRequest('POST', `${this.api.prefix}/auth/v1/finger`, options);
    return this.connection.request(request).pipe(map(({ json }) => new RegisterFingerPrintResponse(json)));
  }
}
