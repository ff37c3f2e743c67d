import { record } from '#core/records/record';

export class AlertMessage extends /* @__PURE__ */ record({
  date: 'string',
  description: 'string',
  subject: 'string',
}) {}

export class CustomerNotificationHistory extends /* @__PURE__ */ record({
  UUID: 'string',
  channel: 'string',
  content: 'string',
  id: 'number',
  messageId: 'string',
  plannedSendingDate: 'string',
  read: 'boolean',
  sentDate: 'string',
  status: 'string',
  subject: 'string',
  title: 'string',
}) {}

export class AlertsCountResponse extends /* @__PURE__ */ record({
  mailAlertsCount: 'number',
  mwAlertsCount: 'number',
  notificationAlertsCount: 'number',
  trafficViolations: 'number',
  unpaidBills: 'number',
}) {}

export class NotificationsReadRequest extends /* @__PURE__ */ record({
  messageIds: ['string'],
}) {}
