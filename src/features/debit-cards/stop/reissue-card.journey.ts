/*
 * Ties the reissue flow to its class, texts and two pages, each of its own parts behind a dynamic
 * import so that it is fetched only when its function is called.
 */
import { journey } from '#core/flows/journey';
import { cardTexts } from '#shared/cards/cards.journey';

import { reissueCardManagement } from '../debit-cards.flow-names';

export const reissueCardJourney = journey(reissueCardManagement, {
  flow: () => import('./reissue-card.flow').then((m) => m.ReissueCardManagementFlow),
  texts: [cardTexts, { en: () => import('./texts/en'), ar: () => import('./texts/ar') }],
  pages: {
    reissueCardReview: () =>
      import('./pages/reissue-card-review-view.component').then((m) => m.ReissueCardReviewViewComponent),
    reissueCardSuccess: () =>
      import('./pages/reissue-card-success-view.component').then((m) => m.ReissueCardSuccessViewComponent),
  },
});
