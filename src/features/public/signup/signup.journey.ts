/*
 * Describes the sign-up journey as a whole: the flow class, the texts in two languages and a page
 * for each step, all loaded on demand.
 */
import { journey } from '#core/flows/journey';

import { publicSignup } from './signup.flow-names';

export const signupJourney = journey(publicSignup, {
  flow: () => import('./signup.flow').then((m) => m.PublicSignupFlow),
  texts: { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  pages: {
    // Page keys repeat the step names of publicSignup.
    createCredentials: () => import('./pages/signup/signup.component').then((m) => m.SignupViewComponent),
    userCreated: () =>
      import('./pages/user-created/user-created.component').then((m) => m.SignupUserCreatedViewComponent),
  },
});
