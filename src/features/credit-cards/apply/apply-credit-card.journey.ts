/*
 * Ties the card application to its flow class, its texts and the page for each step. Everything is
 * given as a function around a dynamic import, so the code is fetched when it is needed and not
 * with this declaration. The flow class decides the order of the steps; the order of the entries
 * here has no say in it.
 */
import { journey } from '#core/flows/journey';
import { cardTexts } from '#shared/cards/cards.journey';

import { creditCardTexts } from '../credit-card-texts.journey';
import { privateApplyCreditCard } from '../credit-cards.flow-names';

/**
 * The page keys are the step names that the flow uses as its targets, such as
 * `steps.cardSelection`. Renaming a step therefore means changing both places.
 */
export const applyCreditCardJourney = journey(privateApplyCreditCard, {
  flow: () => import('./apply-credit-card.flow').then((m) => m.PrivateApplyCreditCardFlow),
  texts: [cardTexts, creditCardTexts, { en: () => import('./texts/en'), ar: () => import('./texts/ar') }],
  pages: {
    accountSelection: () =>
      import('./pages/account-selection-view.component').then((m) => m.ApplyCreditCardAccountSelectionViewComponent),
    cardSelection: () =>
      import('./pages/card-selection-view.component').then((m) => m.ApplyCreditCardCardSelectionViewComponent),
    information: () =>
      import('./pages/information-view.component').then((m) => m.ApplyCreditCardInformationViewComponent),
    // Reached from the account selection, despite its name, when the customer may not apply for
    // another card.
    informationRejection: () =>
      import('./pages/information-rejection-view.component').then(
        (m) => m.ApplyCreditCardInformationRejectionViewComponent,
      ),
    insurance: () => import('./pages/insurance-view.component').then((m) => m.ApplyCreditCardInsuranceViewComponent),
    paymentMethod: () =>
      import('./pages/payment-method-view.component').then((m) => m.ApplyCreditCardPaymentMethodViewComponent),
    selectName: () =>
      import('./pages/select-name-view.component').then((m) => m.ApplyCreditCardSelectNameViewComponent),
    setupPin: () => import('./pages/pin-views.component').then((m) => m.ApplyCreditCardSetupPinViewComponent),
    // Shares its module with `setupPin`, so the second import finds it already loaded.
    reEnterPin: () => import('./pages/pin-views.component').then((m) => m.ApplyCreditCardReEnterPinViewComponent),
    print: () => import('./pages/print-view.component').then((m) => m.ApplyCreditCardPrintViewComponent),
    // Visited for plastic cards; the flow passes over it for others.
    delivery: () => import('./pages/delivery-view.component').then((m) => m.ApplyCreditCardDeliveryViewComponent),
    reviewDetails: () =>
      import('./pages/review-details-view.component').then((m) => m.ApplyCreditCardReviewDetailsViewComponent),
    confirmation: () =>
      import('./pages/confirmation-view.component').then((m) => m.ApplyCreditCardConfirmationViewComponent),
  },
});
