import { constants } from '#core/records/constants';
import { openRecord, record, transaction } from '#core/records/record';

import { TermsConditionsVersionId } from '../common/terms';
import { RegisteredBiometricDevice } from './devices';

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

export class FingerPrintEnrollmentReferenceResponse extends /* @__PURE__ */ openRecord({}) {}

export class RegisterFingerPrintResponse extends /* @__PURE__ */ openRecord({}) {}

export class FingerprintList extends /* @__PURE__ */ openRecord({
  fingerprints: [RegisteredBiometricDevice],
  maxFingerprintNumber: 'number',
}) {}
