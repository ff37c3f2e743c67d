import { record, transaction } from '#core/records/record';

import { AccountStateLabel } from '../accounts/account-details';
import { SmsNotificationEntry } from './sms';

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

export class CurrentAccountAndCreditCardNotificationStatus extends /* @__PURE__ */ record({
  accState: [AccountStateLabel],
  accStateOnlyActive: [AccountStateLabel],
  currentAndCardAccounts: [SmsNotificationEntry],
}) {}
