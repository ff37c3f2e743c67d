/*
 * Reads a `Limit`, either from the fixed `/own` path or for a type that the caller names.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { Limit } from '#api/records/transfers/limits';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** How much may still be sent today. */
@Injectable({ providedIn: 'root' })
export class LimitsPrivateApi extends RestApi {
  protected readonly path = '/private/v1/limits';

  getOwn(options?: ApiCallOptions): Observable<Limit> {
    return this.send('GET', '/own', options).pipe(map(one(Limit)));
  }
  /**
   * `type` is part of the path: `loadLimit('IPS')` in the beneficiaries facade ends up at `/IPS`.
   */
  getLimitsPrivateByType(options: ApiCallOptions): Observable<Limit> {
    return this.send('GET', '/{{type}}', options).pipe(map(one(Limit)));
  }
}
