import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { MfaEx } from '#api/records/common/second-factor';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** The second factor of the transaction that waits for one. */
@Injectable({ providedIn: 'root' })
export class MfaAuthApi extends RestApi {
  protected readonly path = '/auth/v1/mfa';

  getMfaAuth(options?: ApiCallOptions): Observable<MfaEx> {
    return this.send('GET', '', options).pipe(map(one(MfaEx)));
  }

  /** Requests a code or checks one, by the `state` of the record. */
  patchMfaAuth(options: ApiCallOptions): Observable<unknown> {
    return this.send('PATCH', '', options).pipe(map(({ json }) => json));
  }
}
