import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { RegisterCheckIdResponse } from '#api/records/public/registration';
import { EnrollmentReferenceResponse } from '#api/records/settings/device-credentials';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** What the bank finds out about people before they have a user name. */
@Injectable({ providedIn: 'root' })
export class RegisterPublicApi extends RestApi {
  protected readonly path = '/public/v1/register';

  postChooseType(options: ApiCallOptions): Observable<RegisterCheckIdResponse> {
    return this.send('POST', '/chooseType', options).pipe(map(one(RegisterCheckIdResponse)));
  }

  /** Whose id this is, and what this person can do next. */
  postId(options: ApiCallOptions): Observable<RegisterCheckIdResponse> {
    return this.send('POST', '/id', options).pipe(map(one(RegisterCheckIdResponse)));
  }

  /** Names a new attempt to register. */
  getReference(options?: ApiCallOptions): Observable<EnrollmentReferenceResponse> {
    return this.send('GET', '/reference', options).pipe(map(one(EnrollmentReferenceResponse)));
  }
}
