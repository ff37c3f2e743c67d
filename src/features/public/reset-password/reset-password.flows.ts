/*
 * Offers the reset-password flow as providers, with the flow class and the texts of each language
 * loaded on demand.
 */
import { provideFlows } from '#core/flows/provide-flows';

import { resetPassword } from './reset-password.flow-names';

export const provideResetPasswordFlows = () =>
  provideFlows(resetPassword, {
    load: () => import('./reset-password.flow').then((m) => m.ResetPasswordFlow),
    texts: { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  });
