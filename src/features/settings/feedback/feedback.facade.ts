import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';

import { FeedbackRequest } from '#api/records/common/user';

import { FeedbackPrivateApi } from '../api/feedback-private.api';

@Injectable({ providedIn: 'root' })
export class FeedbackFacade {
  private readonly feedbackApi = inject(FeedbackPrivateApi);

  sendFeedback(rating: number, description: string): Observable<unknown> {
    return this.feedbackApi.postSendFeedback({ body: new FeedbackRequest({ rating, description }) });
  }
}
