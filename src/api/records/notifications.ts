import { record, transaction } from '#core/records/record';
import { SmsNotificationEntry } from './account-transactions';
import { AccountStateLabel } from './services-and-search';

export class CommunicationContactInformation extends /* @__PURE__ */ record({
  additionalInfo: ['string'],
  channels: ['string'],
  contactInformationId: 'string',
  deviceType: 'string',
  deviceUniqueId: 'string',
  shortName: 'string',
  tags: ['string'],
  targetAddressType: 'string',
  targetAdress: 'string',
  token: 'string',
  verified: 'string',
}) {}

export class CommunicationAttribute extends /* @__PURE__ */ record({
  key: 'string',
  type: 'string',
  value: 'string',
}) {}

export class CommunicationProductChannelPreference extends /* @__PURE__ */ record({
  attributes: [CommunicationAttribute],
  channels: ['string'],
  productCategoryLabel: 'string',
}) {}

export class CommunicationProduct extends /* @__PURE__ */ record({
  language: 'string',
  number: 'string',
  productChannelPreferences: [CommunicationProductChannelPreference],
  productId: 'string',
  productType: 'string',
}) {}

export class CommunicationProductPreference extends /* @__PURE__ */ transaction({
  contactInformationList: [CommunicationContactInformation],
  email: 'string',
  emailVerified: 'boolean',
  phoneNumber: 'string',
  products: [CommunicationProduct],
  pushEnabled: 'boolean',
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

export class CurrentAccountAndCreditCardNotificationStatus extends /* @__PURE__ */ record({
  accState: [AccountStateLabel],
  accStateOnlyActive: [AccountStateLabel],
  currentAndCardAccounts: [SmsNotificationEntry],
}) {}

export class AlertsCountResponse extends /* @__PURE__ */ record({
  mailAlertsCount: 'number',
  mwAlertsCount: 'number',
  notificationAlertsCount: 'number',
  trafficViolations: 'number',
  unpaidBills: 'number',
}) {}

export class CncRegistration extends /* @__PURE__ */ transaction({
  activateFinancial: 'boolean',
  activeSince: 'string',
  channelPush: 'boolean',
  channelSms: 'boolean',
  cif: 'string',
  mustRegister: 'boolean',
  oldPushId: 'string',
  platform: 'string',
  pushId: 'string',
  result: 'string',
  shortName: 'string',
  userAgent: 'string',
}) {}

/** The new push token of a phone, and the one it replaces. */
export class SavePush extends /* @__PURE__ */ record({
  oldPushId: 'string',
  pushId: 'string',
}) {}

export class DeviceRest extends /* @__PURE__ */ record({
  active: 'boolean',
  activeSince: 'string',
  category: 'string',
  channels: ['string'],
  contactInformationId: 'string',
  deviceOs: 'string',
  deviceType: 'string',
  deviceUniqueId: 'string',
  deviceVersion: 'string',
  isPrimary: 'boolean',
  primary: 'boolean',
  push: 'boolean',
  shortName: 'string',
  sms: 'boolean',
  tags: ['string'],
  targetAddress: 'string',
  targetAddressType: 'string',
  token: 'string',
  verified: 'boolean',
}) {}

export class AttributionRegistration extends /* @__PURE__ */ record({
  adid: 'string',
  deviceStore: 'string',
  marketId: 'string',
  os: 'string',
  pushId: 'string',
}) {}

export class LanguageDetailsRest extends /* @__PURE__ */ record({
  arabic: 'string',
  code: 'string',
  direction: 'string',
  enable: 'boolean',
  english: 'string',
}) {}

export class FavouriteLanguageChange extends /* @__PURE__ */ record({
  newFavouriteLanguageId: 'string',
  previousFavouriteLanguageId: 'string',
}) {}

export class PlatformParameter extends /* @__PURE__ */ record({
  id: 'string',
  platform: 'string',
  type: 'string',
  value: 'string',
}) {}
