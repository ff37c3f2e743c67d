import { constants } from '#core/records/constants';
import { openRecord, record, transaction } from '#core/records/record';
import { RegisteredBiometricDevice } from './registration';
import { TermsConditionsVersionId } from './shared';

export class MobileFingerprintRegistration extends /* @__PURE__ */ transaction({
  biometricType: 'string',
  fingerToken: 'string',
  registerType: 'string',
  uuid: 'string',
}) {}

export const MobileFingerprintRegistrationEnums = {
  RegisterType: /* @__PURE__ */ constants('LMP'),
};

export class MultipleFingerprintUnregistration extends /* @__PURE__ */ transaction({
  fingerPrintsToUnregister: ['number'],
}) {}

export class MultiplePinUnregistration extends /* @__PURE__ */ transaction({
  pinsToUnregister: ['number'],
}) {}

export class MobilePinRegistration extends /* @__PURE__ */ transaction({
  pin: 'string',
  pinToken: 'string',
  uuid: 'string',
}) {}

export class MobilePinChange extends /* @__PURE__ */ transaction({
  newPin: 'string',
  oldPin: 'string',
  pinToken: 'string',
  uuid: 'string',
}) {}

export class DevicePinEnrollment extends /* @__PURE__ */ transaction({
  pin: 'string',
  termsId: TermsConditionsVersionId,
  uuid: 'string',
}) {}

export class EnrollmentReferenceResponse extends /* @__PURE__ */ record({
  enrollmentReference: 'string',
  showOpenNewAccount: 'boolean',
  showOpenNewAccountAOL: 'boolean',
  showRegistration: 'boolean',
}) {}

export class CheckIdResponseNew extends /* @__PURE__ */ record({
  alreadyRegistered: 'boolean',
  csrf: 'string',
  dormant: 'boolean',
}) {}

export class CheckUserIdResponse extends /* @__PURE__ */ record({
  alreadyRegistered: 'boolean',
  csrf: 'string',
  hasAtm: 'boolean',
  hasCardOrAutolease: 'boolean',
  hasIvr: 'boolean',
}) {}

export class CheckIdResponse extends /* @__PURE__ */ record({
  alreadyRegistered: 'boolean',
  csrf: 'string',
  hasAtm: 'boolean',
  hasAutolease: 'boolean',
  hasCCard: 'boolean',
  hasCardOrAutolease: 'boolean',
  hasDCard: 'boolean',
  hasIvr: 'boolean',
  hasPhoneNumber: 'boolean',
  ninTypes: { map: 'string' },
  openCif: 'boolean',
}) {}

export class CreateUser extends /* @__PURE__ */ record({
  cif: 'string',
  email: 'string',
  password: 'string',
  shortcif: 'string',
  username: 'string',
}) {}

export class ChangeUserId extends /* @__PURE__ */ transaction({
  newUserId: 'string',
}) {}

export class ChangePassword extends /* @__PURE__ */ transaction({
  currentPassword: 'string',
  newPassword: 'string',
}) {}

export class FingerPrintEnrollmentReferenceResponse extends /* @__PURE__ */ openRecord({}) {}

export class RegisterFingerPrintResponse extends /* @__PURE__ */ openRecord({}) {}

/** Proves who a customer without a password is: one of the two numbers, and the PIN as password. */
export class CardValidationRequest extends /* @__PURE__ */ record({
  atmCardNumber: 'string',
  creditCardNumber: 'string',
  password: 'string',
  type: 'string',
}) {}

export class ResetPasswordRequest extends /* @__PURE__ */ record({
  password: 'string',
}) {}

export class ForgotIdResponse extends /* @__PURE__ */ openRecord({
  userId: 'string',
}) {}

export class MfaValidationInfoResponse extends /* @__PURE__ */ openRecord({
  hasSoftToken: 'boolean',
  smsOtpPhoneMasked: 'string',
}) {}

export class FingerprintList extends /* @__PURE__ */ openRecord({
  fingerprints: [RegisteredBiometricDevice],
  maxFingerprintNumber: 'number',
}) {}
