/*
 * Offers the sign-up flow as providers, with its class and texts loaded on demand.
 */
import { provideFlows } from '#core/flows/provide-flows';

import { publicSignup } from './signup.flow-names';

export const provideSignupFlows = () =>
  provideFlows(publicSignup, {
    load: () => import('./signup.flow').then((m) => m.PublicSignupFlow),
    texts: { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  });
