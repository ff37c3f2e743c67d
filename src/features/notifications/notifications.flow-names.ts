export const privateNotifications = {
  moduleName: 'private/notifications',
  flowName: 'notifications',
  steps: { list: 'notificationsList' },
} as const;
