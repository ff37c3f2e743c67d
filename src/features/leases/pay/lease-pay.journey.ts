/*
 * Ties the payment flow to its code, its texts in two languages and its pages. Each import sits in
 * a function, so nothing is fetched until that function is called.
 */
import { journey } from '#core/flows/journey';

import { privateAutoLeasePay } from '../leases.flow-names';

export const leasePayJourney = journey(privateAutoLeasePay, {
  flow: () => import('./lease-pay.flow').then((m) => m.PrivateAutoLeasePayFlow),
  texts: { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  pages: {
    // The keys have to match the step names the flow moves between.
    paymentMethod: () =>
      import('./pages/lease-pay-selection.component').then((m) => m.AutoLeasePaySelectionViewComponent),
    reviewDetails: () => import('./pages/lease-pay-review.component').then((m) => m.AutoLeasePayReviewViewComponent),
    paymentSuccesful: () =>
      import('./pages/lease-pay-success.component').then((m) => m.AutoLeasePaySuccessViewComponent),
  },
});
