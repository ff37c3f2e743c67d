/*
 * Declares the journeys of the settings dashboard, the call page and the feedback, with flows,
 * texts and pages loaded on demand.
 */
import { journey } from '#core/flows/journey';

import { privateCallUs, privateFeedback, privateSettingsDashboard } from './settings.flow-names';

export const settingsJourney = journey(privateSettingsDashboard, {
  flow: () => import('./settings.flow').then((m) => m.PrivateSettingsDashboardFlow),
  texts: { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  pages: {
    settingsDashboard: () =>
      import('./pages/dashboard/settings-dashboard.component').then((m) => m.SettingsDashboardComponent),
    // The security menu and change password flows also hand over to this step, for options they do
    // not handle, so its key matters outside this journey.
    comingSoonFeature: () =>
      import('#shared/coming-soon/coming-soon-view.component').then((m) => m.ComingSoonViewComponent),
  },
});

/**
 * Has to stay below settingsJourney, whose texts it reads while the module is being evaluated; a
 * const cannot be read before its declaration.
 */
export const callUsJourney = journey(privateCallUs, {
  flow: () => import('./call-us/call-us.flow').then((m) => m.PrivateCallUsFlow),
  texts: settingsJourney.texts,
  pages: { callUs: () => import('./call-us/call-us.component').then((m) => m.CallUsComponent) },
});

/**
 * Brings its own texts instead of sharing those of the settings.
 */
export const feedbackJourney = journey(privateFeedback, {
  flow: () => import('./feedback/feedback.flow').then((m) => m.PrivateFeedbackFlow),
  texts: { en: () => import('./feedback/texts/en'), ar: () => import('./feedback/texts/ar') },
  pages: {
    main: () => import('./feedback/feedback-view.component').then((m) => m.FeedbackViewComponent),
    submitted: () =>
      import('./feedback/feedback-submitted-view.component').then((m) => m.FeedbackSubmittedViewComponent),
  },
});
