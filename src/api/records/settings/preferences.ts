import { openRecord, record } from '#core/records/record';

export class UserSettings extends /* @__PURE__ */ record({
  pw_pick1: 'string',
  pwmaxlength: 'string',
  pwminlength: 'string',
  userMaxLength: 'string',
  userMinLength: 'string',
}) {}

export class UserPreferenceTopics extends /* @__PURE__ */ record({
  account: 'boolean',
  creditCards: 'boolean',
  finance: 'boolean',
  loyaltyAndRewards: 'boolean',
  newsAndOffers: 'boolean',
  wealth: 'boolean',
}) {}

export class UserPreferences extends /* @__PURE__ */ openRecord({}) {}
