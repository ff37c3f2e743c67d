import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { CommonsCallbackRequest } from '#api/records/common/call-backs';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** The call with which the bank verifies a signed application. */
@Injectable({ providedIn: 'root' })
export class ActivationCallApi extends RestApi {
  protected readonly path = '/private/v1/commons';

  /** Asks for the verification call now, also for a top-up. */
  postActivationCallbackNewPf(options: ApiCallOptions): Observable<CommonsCallbackRequest> {
    return this.send('POST', '/callback_new_pf', options).pipe(map(one(CommonsCallbackRequest)));
  }
}
