import { openRecord, record, transaction } from '#core/records/record';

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

export class PlatformParameter extends /* @__PURE__ */ record({
  id: 'string',
  platform: 'string',
  type: 'string',
  value: 'string',
}) {}

export class PushMessageApp extends /* @__PURE__ */ openRecord({}) {}

export class PushMessage extends /* @__PURE__ */ record({
  app: PushMessageApp,
  data: 'string',
  date: 'string',
  message_id: 'string',
  name: 'string',
  push_token: 'string',
  sm_id: 'string',
  type: 'string',
}) {}
