import { openRecord, record, transaction } from '#core/records/record';

import { Amount } from '../common/amount';

export class SMSNotificationsContactDetails extends /* @__PURE__ */ record({
  isDefault: 'boolean',
  maskedNumber: 'string',
  mobileMaskedNumber: 'string',
}) {}

export class SMSNotificationActivationUpdate extends /* @__PURE__ */ transaction({
  phoneNumber: 'string',
}) {}

export class SmsNotificationEntry extends /* @__PURE__ */ record({
  accountNumber: 'string',
  accountType: 'number',
  description: 'string',
  hidden: 'boolean',
  languageDescription: 'string',
  locked: 'boolean',
  minimumLimit: Amount,
  notificationRegistrationStatusCode: 'string',
  showBalance: 'boolean',
  status: 'string',
}) {}

export class TemplatedMessageParam extends /* @__PURE__ */ openRecord({}) {}

export class TemplatedMessageRequest extends /* @__PURE__ */ record({
  id: 'string',
  isReliable: 'boolean',
  params: [TemplatedMessageParam],
  sendMail: 'boolean',
  template: 'string',
  to: 'string',
  type: 'string',
}) {}
