import { journey } from '#core/flows/journey';

import { publicAuth } from './auth.flow-names';

export const authJourney = journey(publicAuth, {
  flow: () => import('./auth.flow').then((m) => m.PublicAuthFlow),
  texts: { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  pages: {
    login: () => import('./pages/login/login.component').then((m) => m.AuthLoginViewComponent),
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
