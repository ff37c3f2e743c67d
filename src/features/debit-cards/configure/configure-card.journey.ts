/*
 * Binds the steps of the card set-up to their flow class, pages and texts. The flow, the pages and
 * the area's own texts sit behind `import()`, so they are loaded on demand, not with the list of
 * journeys. The page keys are the step keys of `privateConfigureCard`.
 */
import { journey } from '#core/flows/journey';
import { cardTexts } from '#shared/cards/cards.journey';

import { privateConfigureCard } from '../debit-cards.flow-names';

export const configureCardJourney = journey(privateConfigureCard, {
  flow: () => import('./configure-card.flow').then((m) => m.PrivateConfigureCardFlow),
  texts: [cardTexts, { en: () => import('./texts/en'), ar: () => import('./texts/ar') }],
  pages: {
    nameFormat: () => import('./pages/name-format-view.component').then((m) => m.ConfigureCardNameFormatViewComponent),
    deliveryMethod: () =>
      import('./pages/delivery-method-view.component').then((m) => m.ConfigureCardDeliveryMethodViewComponent),
    loading: () => import('./pages/loading-view.component').then((m) => m.ConfigureCardLoadingViewComponent),
    success: () => import('./pages/success-view.component').then((m) => m.ConfigureCardSuccessViewComponent),
  },
});
