import { provideFlows } from '#core/flows/provide-flows';

import { publicForgotCredentials } from './forgot-credentials.flow-names';

export const provideForgotCredentialsFlows = () =>
  provideFlows(publicForgotCredentials, {
    load: () => import('./forgot-credentials.flow').then((m) => m.PublicForgotCredentialsFlow),
    texts: { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  });
