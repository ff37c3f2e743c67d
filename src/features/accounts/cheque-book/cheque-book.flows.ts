/*
 * Registers the cheque book flow with its texts; the flow class and both languages are loaded
 * through dynamic imports.
 */
import { provideFlows } from '#core/flows/provide-flows';

import { privateChequeBook } from './cheque-book.flow-names';

export const provideChequeBookFlows = () =>
  provideFlows(privateChequeBook, {
    load: () => import('./cheque-book.flow').then((m) => m.PrivateChequeBookFlow),
    texts: { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  });
