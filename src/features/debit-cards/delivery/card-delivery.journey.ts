/*
 * Binds the card delivery flow to its class, texts and pages. Each is behind a function with a
 * dynamic import, so its code loads only when that function is called.
 */
import { journey } from '#core/flows/journey';
import { cardTexts } from '#shared/cards/cards.journey';

import { cardDeliveryManagement } from '../debit-cards.flow-names';

/**
 * The page keys are the step names that the flow moves to, so both have to change together.
 */
export const cardDeliveryJourney = journey(cardDeliveryManagement, {
  flow: () => import('./card-delivery.flow').then((m) => m.CardDeliveryManagementFlow),
  texts: [cardTexts, { en: () => import('./texts/en'), ar: () => import('./texts/ar') }],
  pages: {
    cardDeliveryInit: () => import('./pages/card-delivery-init.component').then((m) => m.CardDeliveryInitComponent),
    cardDeliveryReview: () =>
      import('./pages/card-delivery-review.component').then((m) => m.CardDeliveryReviewComponent),
    cardDeliverySuccess: () =>
      import('./pages/card-delivery-success.component').then((m) => m.CardDeliverySuccessComponent),
  },
});
