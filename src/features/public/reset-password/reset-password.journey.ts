/*
 * Describes the reset-password journey in one place: its flow class, its texts in two languages
 * and its page, each loaded on demand.
 */
import { journey } from '#core/flows/journey';

import { resetPassword } from './reset-password.flow-names';

export const resetPasswordJourney = journey(resetPassword, {
  flow: () => import('./reset-password.flow').then((m) => m.ResetPasswordFlow),
  texts: { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  pages: {
    // The key must stay equal to the step name in resetPassword.
    reset: () => import('./pages/reset-password/reset-password.component').then((m) => m.ResetPasswordViewComponent),
  },
});
