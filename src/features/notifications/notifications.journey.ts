/*
 * Declares the two journeys with their flow, texts and pages. All of these are given as functions
 * around dynamic imports, so nothing is loaded until one is called.
 */
import { journey } from '#core/flows/journey';

import { privateNotifications, privateNotificationsSettings } from './notifications.flow-names';

/**
 * Shared by both journeys, so their texts live in the same two modules.
 */
const texts = { en: () => import('./texts/en'), ar: () => import('./texts/ar') };

export const notificationsJourney = journey(privateNotifications, {
  flow: () => import('./notifications.flow').then((m) => m.PrivateNotificationsFlow),
  texts,
  pages: {
    // The key is the one in the flow's `steps`, `list`, and not its value `notificationsList`.
    list: () => import('./pages/list/notifications-list-view.component').then((m) => m.NotificationsListViewComponent),
  },
});

export const notificationsSettingsJourney = journey(privateNotificationsSettings, {
  flow: () => import('./notifications.flow').then((m) => m.PrivateNotificationsSettingsFlow),
  texts,
  pages: {
    notificationsSettings: () =>
      import('./pages/settings/notifications-settings-view.component').then(
        (m) => m.NotificationsSettingsViewComponent,
      ),
    marketing: () =>
      import('./pages/marketing/marketing-view.component').then((m) => m.NotificationsSettingsMarketingViewComponent),
    // Comes from the shared components, because this step has no page of its own in the feature.
    comingSoonFeature: () =>
      import('#shared/coming-soon/coming-soon-view.component').then((m) => m.ComingSoonViewComponent),
  },
});
