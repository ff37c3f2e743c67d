/*
 * Posts feedback to a single endpoint with the caller's required `options` and hands on the answer
 * untyped.
 */
import { Injectable } from '@angular/core';
import type { Observable } from 'rxjs';

import type { ApiCallOptions } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** Takes what customers think of the app. */
@Injectable({ providedIn: 'root' })
export class FeedbackPrivateApi extends RestApi {
  protected readonly path = '/private/v1/commons/sendFeedback';

  postSendFeedback(options: ApiCallOptions): Observable<unknown> {
    return this.send('POST', '', options);
  }
}
