/**
 * Names the two flows and their steps in one place, as literal types, for the flows, journeys and
 * menu options to share.
 */
export const privateNotifications = {
  moduleName: 'private/notifications',
  flowName: 'notifications',
  steps: { list: 'notificationsList' },
} as const;

export const privateNotificationsSettings = {
  moduleName: 'private/notificationsSettings',
  flowName: 'notificationsSettings',
  steps: {
    notificationsSettings: 'notificationsSettings',
    marketing: 'marketing',
    comingSoonFeature: 'comingSoonFeature',
  },
} as const;
