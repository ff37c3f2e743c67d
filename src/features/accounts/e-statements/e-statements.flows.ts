/*
 * Registers the statements flow and its texts in both languages behind dynamic imports, so that
 * they load on demand.
 */
import { provideFlows } from '#core/flows/provide-flows';

import { privateEStatements } from './e-statements.flow-names';

export const provideEStatementsFlows = () =>
  provideFlows(privateEStatements, {
    load: () => import('./e-statements.flow').then((m) => m.PrivateEStatementsFlow),
    texts: { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  });
