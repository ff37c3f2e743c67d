import { record } from '#core/records/record';

import { UserPreferences } from '../settings/preferences';

export class UserContactResult extends /* @__PURE__ */ record({
  email: 'string',
  message: 'string',
  phone: 'string',
  result: 'boolean',
}) {}

export class UserAccountMedium extends /* @__PURE__ */ record({
  accountId: 'string',
  accountNumber: 'string',
  id: 'number',
  medium: 'string',
}) {}

export class PrivateUser extends /* @__PURE__ */ record({
  authorizedMFAtypes: ['string'],
  captcha: 'boolean',
  creationDate: 'string',
  firstName: 'string',
  fullLogin: 'boolean',
  fullName: 'string',
  id: 'string',
  idNumber: 'string',
  idType: 'string',
  lastLogin: 'string',
  lastMFAtype: 'string',
  nationalIdNumber: 'string',
  numPendingNotifications: 'number',
  roles: 'string',
  segments: ['string'],
  showRMInformation: 'boolean',
  status: 'string',
  termsAndConditions: 'boolean',
  timestamp: 'string',
  userName: 'string',
  userPreferences: UserPreferences,
}) {}

export class UserDeviceToken extends /* @__PURE__ */ record({
  browser: 'string',
  browserVersion: 'string',
  createdOn: 'string',
  deleted: 'boolean',
  deviceId: 'string',
  deviceType: 'string',
  model: 'string',
  os: 'string',
  osVersion: 'string',
  retries: 'number',
  token: 'string',
  userId: 'string',
}) {}

export class FeedbackRequest extends /* @__PURE__ */ record({
  description: 'string',
  rating: 'number',
}) {}
