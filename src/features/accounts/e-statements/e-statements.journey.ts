/*
 * Joins the flow, the texts and the single page of the statements into one journey, with each part
 * behind its own dynamic import.
 */
import { journey } from '#core/flows/journey';

import { privateEStatements } from './e-statements.flow-names';

export const eStatementsJourney = journey(privateEStatements, {
  flow: () => import('./e-statements.flow').then((m) => m.PrivateEStatementsFlow),
  texts: { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  pages: {
    eStatements: () =>
      import('./pages/e-statements/e-statements-view.component').then((m) => m.EStatementsViewComponent),
  },
});
