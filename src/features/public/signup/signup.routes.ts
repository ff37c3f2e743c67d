/*
 * Maps both sign-up steps to their page components, each loaded on demand; the keys are the step
 * names of publicSignup.
 */
import { flowRoutes } from '#core/flows/provide-flows';

import { publicSignup } from './signup.flow-names';

export const signupRoutes = flowRoutes(publicSignup, {
  createCredentials: () => import('./pages/signup/signup.component').then((m) => m.SignupViewComponent),
  userCreated: () =>
    import('./pages/user-created/user-created.component').then((m) => m.SignupUserCreatedViewComponent),
});
