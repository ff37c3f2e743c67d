/*
 * Maps the three steps of the cheque book flow to their page components, each loaded on demand;
 * the keys equal the step names in privateChequeBook.
 */
import { flowRoutes } from '#core/flows/provide-flows';

import { privateChequeBook } from './cheque-book.flow-names';

export const chequeBookRoutes = flowRoutes(privateChequeBook, {
  details: () => import('./pages/details/cheque-book-details.component').then((m) => m.ChequeBookDetailsComponent),
  summary: () => import('./pages/summary/cheque-book-summary.component').then((m) => m.ChequeBookSummaryComponent),
  success: () => import('./pages/success/cheque-book-success.component').then((m) => m.ChequeBookSuccessComponent),
});
