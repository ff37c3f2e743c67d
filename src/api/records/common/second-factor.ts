import { constants } from '#core/records/constants';
import { openRecord, record } from '#core/records/record';

export class MfaValidationInfoResponse extends /* @__PURE__ */ openRecord({
  hasSoftToken: 'boolean',
  smsOtpPhoneMasked: 'string',
}) {}

export class MfaEx extends /* @__PURE__ */ record({
  additionalValue: 'number',
  allowedTypes: ['string'],
  id: 'string',
  lastOTPSent: 'string',
  mobileSelected: 'string',
  parameters: ['string'],
  state: 'string',
  transactionIds: ['string'],
  type: 'string',
  value: 'string',
}) {}

export class MfaStateUpdate extends /* @__PURE__ */ record({
  additionalValue: 'number',
  id: 'string',
  mobileSelected: 'string',
  parameters: ['string'],
  state: 'string',
  transactionIds: ['string'],
  type: 'string',
  value: 'string',
}) {}

export const MfaStateUpdateEnums = {
  State: /* @__PURE__ */ constants('SENT', 'VALIDATED'),
};

export class MFAResponse extends /* @__PURE__ */ record({
  hasSmsOtp: 'boolean',
  hasSoftToken: 'boolean',
  smsOtpPhoneMasked: 'string',
}) {}

export class MfaInfoResponse extends /* @__PURE__ */ record({
  hasInternationalPhone: 'boolean',
  hasSmsOtp: 'boolean',
  hasSoftToken: 'boolean',
  internationalPhoneNumberMasked: 'string',
  listPhones: ['any'],
  skipMfa: 'boolean',
  smsOtpPhoneMasked: 'string',
}) {}

export class OtpPhoneSelectionRequest extends /* @__PURE__ */ record({
  forceUpdate: 'boolean',
  newInternationalPhone: 'string',
  selectedCallerIdPhone: 'string',
}) {}

export class AuthUser extends /* @__PURE__ */ record({
  authorizedMFAtypes: ['string'],
  captcha: 'boolean',
  fullName: 'string',
  lastMFAtype: 'string',
  status: 'string',
  termsAndConditions: 'boolean',
  userName: 'string',
}) {}
