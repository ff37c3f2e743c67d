/*
 * Ties the stop flow to its class, texts and three pages, which follow one another as reason,
 * review and success. The imports are functions, so a page's code is fetched only when it is asked
 * for.
 */
import { journey } from '#core/flows/journey';
import { cardTexts } from '#shared/cards/cards.journey';

import { stopReissueCardManagement } from '../debit-cards.flow-names';

export const stopCardJourney = journey(stopReissueCardManagement, {
  flow: () => import('./stop-card.flow').then((m) => m.StopReissueCardManagementFlow),
  texts: [cardTexts, { en: () => import('./texts/en'), ar: () => import('./texts/ar') }],
  pages: {
    selectReason: () => import('./pages/select-reason-view.component').then((m) => m.SelectReasonViewComponent),
    stopCardReview: () => import('./pages/stop-card-review-view.component').then((m) => m.StopCardReviewViewComponent),
    stopCardSuccess: () =>
      import('./pages/stop-card-success-view.component').then((m) => m.StopCardSuccessViewComponent),
  },
});
