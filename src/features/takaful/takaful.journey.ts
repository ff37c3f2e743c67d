/*
 * Ties the flow, its texts and its pages together. Everything is given as a dynamic import, so the
 * code is fetched only when one of these functions is called.
 */
import { journey } from '#core/flows/journey';

import { privateVeltraTakaful } from './takaful.flow-names';

/**
 * The keys under pages are the same words as the steps in the flow's names, and must change
 * together with them.
 */
export const takafulJourney = journey(privateVeltraTakaful, {
  flow: () => import('./takaful.flow').then((m) => m.PrivateVeltraTakafulFlow),
  texts: { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  pages: {
    contractDetails: () => import('./pages/contract-details.component').then((m) => m.TakafulContractDetailsComponent),
    transactions: () => import('./pages/transactions.component').then((m) => m.TakafulTransactionsComponent),
    statements: () => import('./pages/statements.component').then((m) => m.TakafulStatementsComponent),
  },
});
