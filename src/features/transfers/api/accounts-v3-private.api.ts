import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { StandingOrdersByStatus } from '#api/records/transfers/standing-orders';
import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest } from '#core/http/json-request';

/** The standing orders of an account. */
@Injectable({ providedIn: 'root' })
export class AccountsV3PrivateApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  getStandingordersById(options: ApiCallOptions): Observable<StandingOrdersByStatus> {
    const request = jsonRequest('GET', `${this.api.prefix}/private/v3/accounts/{{id}}/standingorders`, options);
    return this.connection.request(request).pipe(map(({ json }) => new StandingOrdersByStatus(json)));
  }
}
