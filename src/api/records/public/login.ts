/*
 * Shapes a login request, the values for two of its fields, and the answer that lists the
 * available ways to confirm the login.
 */
import { constants } from '#core/records/constants';
import { record } from '#core/records/record';

import { KeyDescriptionResponse } from '../common/key-description';

/**
 * One class serves several kinds of login, so a request needs only some fields. grant_type keeps
 * its underscore because OAuth 2.0 names the parameter so.
 */
export class LoginTokenRequest extends /* @__PURE__ */ record({
  atmCardNumber: 'string',
  creditCardNumber: 'string',
  fingerToken: 'string',
  grant_type: 'string',
  ivrNumber: 'string',
  lastMethod: 'string',
  password: 'string',
  platform: 'string',
  requestSms: 'boolean',
  slug: 'string',
  type: 'string',
  username: 'string',
  uuid: 'string',
}) {}

/**
 * The sets overlap but aren't interchangeable: OTP, TOKEN and NONE exist only in LastMethod; FULL,
 * ATM and CCARD only in Type.
 */
export const LoginTokenRequestEnums = {
  LastMethod: /* @__PURE__ */ constants('OTP', 'TOKEN', 'FINGERPRINT', 'IVR', 'PIN', 'IWATCH', 'NONE'),
  Type: /* @__PURE__ */ constants('FULL', 'ATM', 'IVR', 'PIN', 'IWATCH', 'CCARD', 'FINGERPRINT'),
};

export class ValidateLoginResponse extends /* @__PURE__ */ record({
  csrf: 'string',
  hasAvailableFingerprint: 'boolean',
  hasAvailablePin: 'boolean',
  hasFingerprint: 'boolean',
  hasInternationalPhone: 'boolean',
  hasSmsOtp: 'boolean',
  hasSoftToken: 'boolean',
  internationalPhoneNumberMasked: 'string',
  isFingerprintOperative: 'boolean',
  keyDescPhones: [KeyDescriptionResponse],
  messageNotAvailablePhones: 'string',
  otp: 'string',
  skipMFA: 'boolean',
  smsOtpPhoneMasked: 'string',
  termsAndConditionsURL: 'string',
}) {}
