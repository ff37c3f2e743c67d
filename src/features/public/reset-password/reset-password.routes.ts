/*
 * Maps the reset step to its page component, which is loaded only when the loader is called.
 */
import { flowRoutes } from '#core/flows/provide-flows';

import { resetPassword } from './reset-password.flow-names';

export const resetPasswordRoutes = flowRoutes(resetPassword, {
  reset: () => import('./pages/reset-password/reset-password.component').then((m) => m.ResetPasswordViewComponent),
});
