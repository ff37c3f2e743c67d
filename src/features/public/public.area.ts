/*
 * Gathers journeys of the public area into one array, so that they can be registered together. The
 * errors module supplies three of them, the other modules one each.
 */
import { authJourney } from './auth/auth.journey';
import { errorsJourney, inactiveAccountJourney, somethingWentWrongJourney } from './errors/errors.journey';
import { forgotCredentialsJourney } from './forgot-credentials/forgot-credentials.journey';
import { onboardingJourney } from './onboarding/onboarding.journey';
import { resetPasswordJourney } from './reset-password/reset-password.journey';
import { signupJourney } from './signup/signup.journey';

/**
 * The entries stand in alphabetical order; a new journey needs both its import and its place here.
 */
export const publicArea = [
  authJourney,
  errorsJourney,
  forgotCredentialsJourney,
  inactiveAccountJourney,
  onboardingJourney,
  resetPasswordJourney,
  signupJourney,
  somethingWentWrongJourney,
];
