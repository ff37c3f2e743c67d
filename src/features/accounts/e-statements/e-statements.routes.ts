/*
 * Gives the one statements step its page, loaded by a dynamic import.
 */
import { flowRoutes } from '#core/flows/provide-flows';

import { privateEStatements } from './e-statements.flow-names';

export const eStatementsRoutes = flowRoutes(privateEStatements, {
  eStatements: () => import('./pages/e-statements/e-statements-view.component').then((m) => m.EStatementsViewComponent),
});
