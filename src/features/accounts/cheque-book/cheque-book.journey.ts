/*
 * Describes the cheque book order as one journey of three pages, with its flow class and texts,
 * all loaded through dynamic imports.
 */
import { journey } from '#core/flows/journey';

import { privateChequeBook } from './cheque-book.flow-names';

export const chequeBookJourney = journey(privateChequeBook, {
  flow: () => import('./cheque-book.flow').then((m) => m.PrivateChequeBookFlow),
  texts: { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  pages: {
    // Page keys must match the steps in privateChequeBook, since the flow navigates by those
    // names.
    details: () => import('./pages/details/cheque-book-details.component').then((m) => m.ChequeBookDetailsComponent),
    summary: () => import('./pages/summary/cheque-book-summary.component').then((m) => m.ChequeBookSummaryComponent),
    success: () => import('./pages/success/cheque-book-success.component').then((m) => m.ChequeBookSuccessComponent),
  },
});
