import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { CommonsActivationCallbackRequest, CommonsCallbackRequest } from '#api/records/common/call-backs';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** Requests that belong to no product. */
@Injectable({ providedIn: 'root' })
export class CommonsPrivateApi extends RestApi {
  protected readonly path = '/private/v1/commons';

  postSendFeedback(options: ApiCallOptions): Observable<unknown> {
    return this.send('POST', '/sendFeedback', options);
  }

  /** The bank's call that activates a soft token. */
  postActivationCallback(options: ApiCallOptions): Observable<CommonsActivationCallbackRequest> {
    return this.send('POST', '/activation_callback', options).pipe(map(one(CommonsActivationCallbackRequest)));
  }

  /** Asks for the call that verifies a signed finance application, also for a top-up. */
  postActivationCallbackNewPf(options: ApiCallOptions): Observable<CommonsCallbackRequest> {
    return this.send('POST', '/callback_new_pf', options).pipe(map(one(CommonsCallbackRequest)));
  }
}
