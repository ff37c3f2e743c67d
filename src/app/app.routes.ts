import type { Routes } from '@angular/router';

import { loggedIn } from './session/logged-in.guard';
import { stayOnHistoryMove } from './start/back-button';

/**
 * Where the pages of each feature are mounted: a line for each module name of its flows, in the order of the alphabet.
 * The private area with its own lines (`private/private.routes`) loads after the login.
 */
export const routes: Routes = [
  { path: '', pathMatch: 'full', canActivate: [stayOnHistoryMove], children: [] },
  {
    path: 'playground',
    canActivate: [stayOnHistoryMove],
    canActivateChild: [stayOnHistoryMove],
    loadChildren: () => import('#features/playground/playground.routes').then((m) => m.playgroundRoutes),
  },
  {
    path: 'public',
    canActivate: [stayOnHistoryMove],
    canActivateChild: [stayOnHistoryMove],
    children: [
      { path: 'auth', loadChildren: () => import('#features/public/auth/auth.routes').then((m) => m.authRoutes) },
      {
        path: 'errors',
        loadChildren: () => import('#features/public/errors/errors.routes').then((m) => m.errorsRoutes),
      },
      {
        path: 'forgotCredentials',
        loadChildren: () =>
          import('#features/public/forgot-credentials/forgot-credentials.routes').then(
            (m) => m.forgotCredentialsRoutes,
          ),
      },
      {
        path: 'inactiveAccount',
        loadChildren: () => import('#features/public/errors/errors.routes').then((m) => m.inactiveAccountRoutes),
      },
      {
        path: 'noNetwork',
        loadChildren: () => import('./errors/no-network/no-network.routes').then((m) => m.noNetworkRoutes),
      },
      {
        path: 'onboarding',
        loadChildren: () => import('#features/public/onboarding/onboarding.routes').then((m) => m.onboardingRoutes),
      },
      {
        path: 'resetPassword',
        loadChildren: () =>
          import('#features/public/reset-password/reset-password.routes').then((m) => m.resetPasswordRoutes),
      },
      {
        path: 'signup',
        loadChildren: () => import('#features/public/signup/signup.routes').then((m) => m.signupRoutes),
      },
      {
        path: 'somethingWentWrong',
        loadChildren: () => import('#features/public/errors/errors.routes').then((m) => m.somethingWentWrongRoutes),
      },
    ],
  },
  {
    path: 'private',
    canActivate: [stayOnHistoryMove, loggedIn],
    canActivateChild: [stayOnHistoryMove, loggedIn],
    loadChildren: () => import('./private/private.routes').then((m) => m.privateRoutes),
  },
];
