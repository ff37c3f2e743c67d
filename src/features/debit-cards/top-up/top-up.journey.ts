/*
 * Ties the top-up flow to its class, its texts and its two pages. Everything but the shared card
 * texts sits behind a dynamic import, so that code is fetched only when one of these functions is
 * called.
 */
import { journey } from '#core/flows/journey';
import { cardTexts } from '#shared/cards/cards.journey';

import { prepaidCardTopUpManagement } from '../debit-cards.flow-names';

export const topUpJourney = journey(prepaidCardTopUpManagement, {
  flow: () => import('./top-up.flow').then((m) => m.PrepaidCardTopUpManagementFlow),
  texts: [cardTexts, { en: () => import('./texts/en'), ar: () => import('./texts/ar') }],
  pages: {
    prepaidCardTopUpInit: () =>
      import('./pages/prepaid-card-top-up-init-view.component').then((m) => m.PrepaidCardTopUpInitViewComponent),
    prepaidCardTopUpSuccess: () =>
      import('./pages/prepaid-card-top-up-success-view.component').then((m) => m.PrepaidCardTopUpSuccessViewComponent),
  },
});
