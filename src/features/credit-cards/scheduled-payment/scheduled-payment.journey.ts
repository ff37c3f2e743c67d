/*
 * Ties the scheduled payment's name to its flow class, its texts and one page per step. The shared
 * card texts are passed as they are, while this folder's own texts are imported per language when
 * asked for.
 */
import { journey } from '#core/flows/journey';
import { cardTexts } from '#shared/cards/cards.journey';

import { creditCardTexts } from '../credit-card-texts.journey';
import { scheduledPayment } from '../credit-cards.flow-names';

export const scheduledPaymentJourney = journey(scheduledPayment, {
  flow: () => import('./scheduled-payment.flow').then((m) => m.ScheduledPaymentFlow),
  texts: [cardTexts, creditCardTexts, { en: () => import('./texts/en'), ar: () => import('./texts/ar') }],
  pages: {
    scheduledPayment: () =>
      import('./pages/scheduled-payment-view.component').then((m) => m.ScheduledPaymentViewComponent),
    // A key has to stay equal to the step name, since the flow goes forward with that name:
    // reviewPayment opens this page.
    reviewPayment: () => import('./pages/review-payment-view.component').then((m) => m.ReviewPaymentViewComponent),
    paymentMethod: () => import('./pages/payment-method-view.component').then((m) => m.PaymentMethodViewComponent),
    success: () => import('./pages/payment-success-view.component').then((m) => m.PaymentSuccessViewComponent),
  },
});
