/*
 * Ties the names of the previews to their flow class, texts and pages. The welcome and user error
 * pages are borrowed from onboarding, so the onboarding and login texts are listed beside the
 * previews' own. Everything is behind a dynamic import and is fetched only when its loader is
 * called.
 */
import { journey } from '#core/flows/journey';

import { publicPreviews } from './previews.flow-names';

export const previewsJourney = journey(publicPreviews, {
  flow: () => import('./previews.flow').then((m) => m.PublicPreviewsFlow),
  texts: [
    { en: () => import('../auth/texts/en'), ar: () => import('../auth/texts/ar') },
    { en: () => import('../onboarding/texts/en'), ar: () => import('../onboarding/texts/ar') },
    { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  ],
  pages: {
    // Each key here is a step name from publicPreviews, which is what the flow passes to goForward
    // and goBack.
    list: () => import('./preview-list.component').then((m) => m.PreviewListComponent),
    welcome: () =>
      import('../onboarding/pages/welcome/welcome.component').then((m) => m.OnboardingWelcomeViewComponent),
    userError: () =>
      import('../onboarding/pages/user-error/user-error.component').then((m) => m.UserErrorViewComponent),
  },
});
