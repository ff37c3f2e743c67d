/*
 * Sends a change of a lease's drivers to the bank.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import type { ApiCallOptions } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

@Injectable({ providedIn: 'root' })
export class ManageDriverPrivateApi extends RestApi {
  protected readonly path = '/private/v1/manageDriver';

  postManage(options: ApiCallOptions): Observable<unknown> {
    // The JSON is passed on as `unknown`, so the caller has to check its shape before using it.
    return this.send('POST', '/manage', options).pipe(map(({ json }) => json));
  }
}
