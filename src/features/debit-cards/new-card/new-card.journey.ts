import { journey } from '#core/flows/journey';
import { cardTexts } from '#shared/cards/cards.journey';

import { privateNewDebitCard } from '../debit-cards.flow-names';

export const newCardJourney = journey(privateNewDebitCard, {
  flow: () => import('./new-card.flow').then((m) => m.PrivateNewDebitCardFlow),
  texts: [cardTexts, { en: () => import('./texts/en'), ar: () => import('./texts/ar') }],
  pages: {
    preview: () => import('./pages/preview-view.component').then((m) => m.NewDebitCardPreviewViewComponent),
    selectName: () => import('./pages/select-name-view.component').then((m) => m.NewDebitCardSelectNameViewComponent),
    pinSetup: () => import('./pages/pin-views.component').then((m) => m.NewDebitCardPinSetupViewComponent),
    reEnterPin: () => import('./pages/pin-views.component').then((m) => m.NewDebitCardReEnterPinViewComponent),
    print: () => import('./pages/print-view.component').then((m) => m.NewDebitCardPrintViewComponent),
    delivery: () => import('./pages/delivery-view.component').then((m) => m.NewDebitCardDeliveryViewComponent),
    reviewDetails: () =>
      import('./pages/review-details-view.component').then((m) => m.NewDebitCardReviewDetailsViewComponent),
    confirmation: () =>
      import('./pages/confirmation-view.component').then((m) => m.NewDebitCardConfirmationViewComponent),
  },
});
