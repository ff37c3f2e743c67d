/*
 * Registers the onboarding flow with its English and Arabic texts, each behind a loader with a
 * dynamic import.
 */
import { provideFlows } from '#core/flows/provide-flows';

import { publicOnboarding } from './onboarding.flow-names';

export const provideOnboardingFlows = () =>
  provideFlows(publicOnboarding, {
    load: () => import('./onboarding.flow').then((m) => m.PublicOnboardingFlow),
    texts: { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  });
