/*
 * Registers the ownership transfer's flow class, its texts and its pages under one flow name.
 * Everything sits behind dynamic imports, so the code is loaded only when an import function is
 * called.
 */
import { journey } from '#core/flows/journey';

import { vehicleTexts } from '../vehicle-texts.journey';
import { privateAutoLeaseOwnershipTransfer } from '../vehicles.flow-names';

export const ownershipTransferJourney = journey(privateAutoLeaseOwnershipTransfer, {
  flow: () => import('./ownership-transfer.flow').then((m) => m.AutoLeaseOwnershipTransferFlow),
  texts: [vehicleTexts, { en: () => import('./texts/en'), ar: () => import('./texts/ar') }],
  pages: {
    // Each page key matches a handler in the flow class, such as review and reviewProcess, so a
    // step is renamed in both places.
    review: () => import('./pages/review.component').then((m) => m.AutoLeaseOwnershipTransferReviewViewComponent),
    documents: () =>
      import('./pages/documents.component').then((m) => m.AutoLeaseOwnershipTransferDocumentsViewComponent),
    delivery: () => import('./pages/delivery.component').then((m) => m.AutoLeaseOwnershipTransferDeliveryViewComponent),
    confirmation: () =>
      import('./pages/confirmation.component').then((m) => m.AutoLeaseOwnershipTransferConfirmationViewComponent),
  },
});
