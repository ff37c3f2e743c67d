/*
 * Wraps a score and its reason in one request record and posts it. The answer's content is left
 * untyped, and failures pass on to the caller.
 */
import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';

import { FeedbackRequest } from '#api/records/common/user';
import { CommonsPrivateApi } from '#shared/contact/api/commons-private.api';

@Injectable({ providedIn: 'root' })
export class FeedbackFacade {
  private readonly commonsApi = inject(CommonsPrivateApi);

  sendFeedback(rating: number, description: string): Observable<unknown> {
    return this.commonsApi.postSendFeedback({ body: new FeedbackRequest({ rating, description }) });
  }
}
