import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { StandingOrderFee } from '#api/records/transfers/standing-orders';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** What a standing order to another bank costs. */
@Injectable({ providedIn: 'root' })
export class AccountsV2PrivateApi extends RestApi {
  protected readonly path = '/private/v2/accounts';

  getStandingordersFeeByAccIndex(options: ApiCallOptions): Observable<StandingOrderFee> {
    return this.send('GET', '/{{accIndex}}/standingorders/fee', options).pipe(map(one(StandingOrderFee)));
  }
}
