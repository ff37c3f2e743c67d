import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { CommonsCallbackRequest } from '#api/records/common/call-backs';
import { TopUpObject } from '#api/records/personal-finance/top-up';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** What the bank offers for an application outside the personal-finance resources. */
@Injectable({ providedIn: 'root' })
export class ApplicationActionsApi extends RestApi {
  protected readonly path = '/private/v1';

  /** Despite its name, the family "new_topup" is that of a new finance. */
  postApplicationCancelApplicationByAppNumber(
    family: 'new_topup' | 'topup',
    options: ApiCallOptions,
  ): Observable<TopUpObject> {
    return this.send('POST', `/${family}/application/cancelApplication/{{appNumber}}`, options).pipe(
      map(one(TopUpObject)),
    );
  }

  /** Asks for the verification call now, also for a top-up. */
  postActivationCallbackNewPf(options: ApiCallOptions): Observable<CommonsCallbackRequest> {
    return this.send('POST', '/commons/callback_new_pf', options).pipe(map(one(CommonsCallbackRequest)));
  }
}
