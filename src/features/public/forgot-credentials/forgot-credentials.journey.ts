import { journey } from '#core/flows/journey';

import { publicForgotCredentials } from './forgot-credentials.flow-names';

export const forgotCredentialsJourney = journey(publicForgotCredentials, {
  flow: () => import('./forgot-credentials.flow').then((m) => m.PublicForgotCredentialsFlow),
  texts: { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  pages: {
    credentialOptions: () =>
      import('./pages/credential-options/credential-options.component').then(
        (m) => m.ForgotCredentialsOptionsComponent,
      ),
    iqama: () => import('./pages/iqama/iqama.component').then((m) => m.ForgotCredentialsIqamaViewComponent),
    verify: () => import('./pages/verify/verify.component').then((m) => m.ForgotCredentialsVerifyViewComponent),
    success: () => import('./pages/success/success.component').then((m) => m.ForgotCredentialsSuccessViewComponent),
    new: () => import('./pages/new/new.component').then((m) => m.ForgotCredentialsNewViewComponent),
    reset: () => import('./pages/reset/reset.component').then((m) => m.ForgotCredentialsResetViewComponent),
  },
});
