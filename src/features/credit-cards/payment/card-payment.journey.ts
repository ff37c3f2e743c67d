/*
 * Ties the card payment's name to its flow class, its texts and one page per step. The flow, the
 * pages and this folder's texts sit behind dynamic imports, so their code is fetched when the
 * function is called and not with this module.
 */
import { journey } from '#core/flows/journey';
import { cardTexts } from '#shared/cards/cards.journey';

import { creditCardTexts } from '../credit-card-texts.journey';
import { privateCreditCardPayment } from '../credit-cards.flow-names';

export const cardPaymentJourney = journey(privateCreditCardPayment, {
  flow: () => import('./card-payment.flow').then((m) => m.PrivateCreditCardPaymentFlow),
  texts: [cardTexts, creditCardTexts, { en: () => import('./texts/en'), ar: () => import('./texts/ar') }],
  pages: {
    // The page keys are the step names, and the flow's handlers are named after them: payCard goes
    // with payCardProcess.
    selectAmount: () =>
      import('./pages/select-amount-view.component').then((m) => m.CreditCardPaymentSelectAmountViewComponent),
    payCard: () => import('./pages/pay-card-view.component').then((m) => m.CreditCardPaymentPayCardViewComponent),
    review: () => import('./pages/review-view.component').then((m) => m.CreditCardPaymentReviewViewComponent),
    success: () => import('./pages/success-view.component').then((m) => m.CreditCardPaymentSuccessViewComponent),
  },
});
