/*
 * Ties the names of the early settlement flow to its code: the flow class, the texts in two
 * languages and the pages. They are given as functions with a dynamic import, so nothing is loaded
 * until one is called.
 */
import { journey } from '#core/flows/journey';

import { EARLY_SETTLEMENT_FLOWS } from '../auto-lease.flow-names';

export const earlySettlementJourney = journey(EARLY_SETTLEMENT_FLOWS, {
  flow: () => import('./early-settlement.flow').then((m) => m.PrivateEarlySettlementFlow),
  texts: { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  pages: {
    // The keys are the names of the pages within the flow and need not match the files: this one
    // shows the conditions.
    earlySettlementMain: () => import('./pages/conditions.component').then((m) => m.SettlementConditionsComponent),
    rejections: () => import('./pages/rejection.component').then((m) => m.SettlementRejectionComponent),
    details: () => import('./pages/fees.component').then((m) => m.SettlementFeesComponent),
    payment: () => import('./pages/payment.component').then((m) => m.SettlementPaymentComponent),
    review: () => import('./pages/review.component').then((m) => m.SettlementReviewComponent),
    documents: () => import('./pages/documents.component').then((m) => m.SettlementDocumentsComponent),
    delivery: () => import('./pages/delivery.component').then((m) => m.SettlementDeliveryComponent),
    success: () => import('./pages/success.component').then((m) => m.SettlementSuccessComponent),
  },
});
