/*
 * Ties the steps of the early settlement to the flow class, the texts and the pages that serve
 * them. Everything sits behind a dynamic import, so it is loaded when asked for and not with this
 * module. The page keys are the step names that the flow moves between.
 */
import { journey } from '#core/flows/journey';

import { EARLY_SETTLEMENT_FLOWS } from '../leases.flow-names';

export const earlySettlementJourney = journey(EARLY_SETTLEMENT_FLOWS, {
  flow: () => import('./early-settlement.flow').then((m) => m.PrivateEarlySettlementFlow),
  texts: { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  pages: {
    earlySettlementMain: () => import('./pages/conditions.component').then((m) => m.EarlySettlementMainViewComponent),
    rejections: () => import('./pages/rejection.component').then((m) => m.EarlySettlementRejectionsViewComponent),
    // The details step is served by the fees page; file and step names differ here.
    details: () => import('./pages/fees.component').then((m) => m.EarlySettlementDetailsViewComponent),
    payment: () => import('./pages/payment.component').then((m) => m.EarlySettlementPaymentViewComponent),
    review: () => import('./pages/review.component').then((m) => m.EarlySettlementReviewViewComponent),
    documents: () => import('./pages/documents.component').then((m) => m.EarlySettlementDocumentsViewComponent),
    delivery: () => import('./pages/delivery.component').then((m) => m.EarlySettlementDeliveryComponent),
    // Reached twice by a Sadad payer: first with the quote, then after the documents are handed
    // in.
    success: () => import('./pages/success.component').then((m) => m.EarlySettlementSuccessViewComponent),
  },
});
