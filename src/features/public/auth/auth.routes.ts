/*
 * Defines the auth routes, with the login page loaded on demand.
 */
import { flowRoutes } from '#core/flows/provide-flows';

import { publicAuth } from './auth.flow-names';

export const authRoutes = flowRoutes(publicAuth, {
  login: () => import('./pages/login/login.component').then((m) => m.LoginComponent),
});
