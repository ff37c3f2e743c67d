/*
 * Fetches the reference for a fingerprint enrolment and posts the registration, both through the
 * inherited send, with one(...) turning each answer into its response record.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import {
  FingerPrintEnrollmentReferenceResponse,
  RegisterFingerPrintResponse,
} from '#api/records/settings/device-credentials';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** Registers a device for the login by fingerprint or face. */
@Injectable({ providedIn: 'root' })
export class FingerAuthApi extends RestApi {
  protected readonly path = '/auth/v1/finger';

  getReference(options?: ApiCallOptions): Observable<FingerPrintEnrollmentReferenceResponse> {
    return this.send('GET', '/reference', options).pipe(map(one(FingerPrintEnrollmentReferenceResponse)));
  }

  postFingerAuth(options: ApiCallOptions): Observable<RegisterFingerPrintResponse> {
    // The empty suffix posts to the base path itself. Unlike in getReference the options are
    // required, so a caller cannot leave them out.
    return this.send('POST', '', options).pipe(map(one(RegisterFingerPrintResponse)));
  }
}
