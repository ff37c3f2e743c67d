/*
 * Reads the standing orders of the account given as `id`, in the same `StandingOrdersByStatus`
 * record as the v2 method of the same name, so a caller's types stay the same whichever of the two
 * it uses.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { StandingOrdersByStatus } from '#api/records/transfers/standing-orders';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** The standing orders of an account. */
@Injectable({ providedIn: 'root' })
export class AccountsV3PrivateApi extends RestApi {
  protected readonly path = '/private/v3/accounts';

  getStandingordersById(options: ApiCallOptions): Observable<StandingOrdersByStatus> {
    return this.send('GET', '/{{id}}/standingorders', options).pipe(map(one(StandingOrdersByStatus)));
  }
}
