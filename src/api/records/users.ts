import { constants } from '#core/records/constants';
import { openRecord, record } from '#core/records/record';

export class UserSettings extends /* @__PURE__ */ record({
  pw_pick1: 'string',
  pwmaxlength: 'string',
  pwminlength: 'string',
  userMaxLength: 'string',
  userMinLength: 'string',
}) {}

export class UserCreationRest extends /* @__PURE__ */ record({
  email: 'string',
  password: 'string',
  shortCif: 'string',
  username: 'string',
}) {}

export class UserPreferenceTopics extends /* @__PURE__ */ record({
  account: 'boolean',
  creditCards: 'boolean',
  finance: 'boolean',
  loyaltyAndRewards: 'boolean',
  newsAndOffers: 'boolean',
  wealth: 'boolean',
}) {}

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

export class UserPreferences extends /* @__PURE__ */ openRecord({}) {}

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

export class UserAdministration extends /* @__PURE__ */ record({
  accountNumber: 'string',
  cardNumber: 'string',
  cif: 'string',
  creationDate: 'string',
  creationUser: 'string',
  customerName: 'string',
  disabledByORLA: 'number',
  disabledBySelf: 'number',
  domain: 'string',
  emergencyCashDate: 'string',
  emergencyCashStatus: 'string',
  familyName: 'string',
  firstName: 'string',
  fullName: 'string',
  guid: 'string',
  idType: 'string',
  languageCode: 'string',
  leaseNumber: 'string',
  login: 'string',
  mobileLastLogin: 'string',
  mobileLevel: 'string',
  mobileLoginCount: 'number',
  mobileProfile: 'string',
  mobileProfileId: 'string',
  mobileStatus: 'string',
  modDate: 'string',
  modUser: 'string',
  nationalId: 'string',
  onlineLastLogin: 'string',
  onlineLevel: 'string',
  onlineLoginCount: 'number',
  onlineProfile: 'string',
  onlineProfileId: 'string',
  onlineStatus: 'string',
  p2pFullName: 'string',
  p2pPhone: 'string',
  p2pReceivingAccount: 'string',
  p2pStatus: 'boolean',
  pepRef: 'string',
  pepStatus: 'string',
  revoked: 'boolean',
  segmentCode: 'string',
  segments: ['string'],
  shortCif: 'string',
  termsAceptedDate: 'string',
  termsAceptedVersion: 'number',
  tokens: [UserDeviceToken],
  userIdentification: 'string',
  userName: 'string',
}) {}

export const UserAdministrationEnums = {
  Domain: /* @__PURE__ */ constants('RETAIL', 'SME', 'BOTH'),
  EmergencyCashStatus: /* @__PURE__ */ constants('REGISTERED', 'UNREGISTERED'),
  Login: /* @__PURE__ */ constants('F', 'S'),
  MobileLevel: /* @__PURE__ */ constants('INQUIRY', 'FINANCIAL'),
  MobileStatus: /* @__PURE__ */ constants('ACTIVE', 'DISABLE_USER', 'DISABLE_ORLA', 'DISABLE_ADMIN', 'DELETED'),
  OnlineLevel: /* @__PURE__ */ constants('INQUIRY', 'FINANCIAL'),
  OnlineStatus: /* @__PURE__ */ constants('ACTIVE', 'DISABLE_USER', 'DISABLE_ORLA', 'DISABLE_ADMIN', 'DELETED'),
};
