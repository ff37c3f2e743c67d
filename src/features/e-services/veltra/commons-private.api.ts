/*
 * Sends the request for the bank's activation call.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { CommonsActivationCallbackRequest } from '#api/records/common/call-backs';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** The bank's call that activates a soft token. */
@Injectable({ providedIn: 'root' })
export class CommonsPrivateApi extends RestApi {
  protected readonly path = '/private/v1/commons';

  /**
   * The suffix is added to path, and the answer is read as one record. Unlike the reading calls of
   * the SIMAH APIs, this one requires its options.
   */
  postActivationCallback(options: ApiCallOptions): Observable<CommonsActivationCallbackRequest> {
    return this.send('POST', '/activation_callback', options).pipe(map(one(CommonsActivationCallbackRequest)));
  }
}
