/* eslint-disable no-restricted-imports -- the first page and its texts come with the start, and cost it no request */
import { journey } from '#core/flows/journey';
import { textsAtHand } from '#kit/services/translation.service';

import { PublicAuthFlow } from './auth.flow';
import { publicAuth } from './auth.flow-names';
import { AuthLoginViewComponent } from './pages/login/login.component';
import ar from './texts/ar';
import en from './texts/en';

/**
 * Ties the flow class, its texts and one page for each step together. The keys under pages are the
 * step names of publicAuth, so a new step needs an entry here too.
 */
export const authJourney = journey(publicAuth, {
  // The class is already imported above; the promise only gives it the same shape as a loader.
  flow: () => Promise.resolve(PublicAuthFlow),
  texts: textsAtHand({ en, ar }),
  pages: {
    login: () => Promise.resolve(AuthLoginViewComponent),
    // This page and those below are fetched when their loader is called. A static import of one of
    // them would make it part of the start as well.
    mfa: () => import('./pages/mfa/mfa.component').then((m) => m.AuthMfaViewComponent),
    terms: () => import('./pages/terms/terms.component').then((m) => m.TermsComponent),
    returnLogin: () =>
      import('./pages/return-login/return-login.component').then((m) => m.AuthReturnLoginViewComponent),
    fastLogin: () => import('./pages/fast-login/fast-login.component').then((m) => m.AuthFastLoginViewComponent),
    fastLoginBlocked: () =>
      import('./pages/fast-login-blocked/fast-login-blocked.component').then((m) => m.FastLoginBlockedComponent),
    enterIqama: () => import('./pages/enter-iqama/enter-iqama.component').then((m) => m.EnterIqamaComponent),
    downloadVeltraMobile: () =>
      import('./pages/redirect/download-veltra-mobile.component').then((m) => m.DownloadVeltraMobileComponent),
    redirectToSignup: () =>
      import('./pages/redirect/redirect-to-signup.component').then((m) => m.RedirectToSignupComponent),
    redirectToLogin: () =>
      import('./pages/redirect/redirect-to-login.component').then((m) => m.RedirectToLoginComponent),
  },
});
