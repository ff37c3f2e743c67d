/*
 * Ties the onboarding flow, its texts and the components of its pages to one flow name. Every
 * entry is a loader with a dynamic import, so naming a page here does not by itself pull in its
 * code.
 */
import { journey } from '#core/flows/journey';

import { publicOnboarding } from './onboarding.flow-names';

export const onboardingJourney = journey(publicOnboarding, {
  flow: () => import('./onboarding.flow').then((m) => m.PublicOnboardingFlow),
  texts: { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  pages: {
    success: () => import('./pages/success/success.component').then((m) => m.OnboardingSuccessViewComponent),
    join: () => import('./pages/join/join.component').then((m) => m.OnboardingJoinViewComponent),
    // import() resolves to the whole module, so the loader has to pick the component class out of
    // it.
    createUser: () =>
      import('./pages/create-user/create-user.component').then((m) => m.OnboardingCreateUserViewComponent),
    setPhoneBankingPin: () =>
      import('./pages/phone-banking-pin/phone-banking-pin.component').then((m) => m.PhoneBankingPinComponent),
    userCreated: () =>
      import('./pages/user-created/user-created.component').then((m) => m.OnboardingUserCreatedViewComponent),
  },
});
