import { record, transaction } from '#core/records/record';

export class ResetIVRPINPassword extends /* @__PURE__ */ transaction({
  newIVRPIN: 'string',
  renewIVRPIN: 'string',
}) {}

export class RelativePEPDetails extends /* @__PURE__ */ record({
  pepEmployerName: 'string',
  pepIdNumber: 'string',
  pepIdType: 'string',
  pepName: 'string',
  pepOccupation: 'string',
  pepTitle: 'string',
  relationShip: 'string',
  relationShipType: 'string',
}) {}

export class RelativeDependentDetails extends /* @__PURE__ */ record({
  dependentIdNumber: 'string',
  dependentIdType: 'string',
  dependentName: 'string',
  relationShip: 'string',
  relationShipType: 'string',
}) {}

export class RegisteredDevice extends /* @__PURE__ */ record({
  active: 'string',
  browser: 'string',
  browserVersion: 'string',
  current: 'boolean',
  deviceType: 'string',
  id: 'number',
  model: 'string',
  os: 'string',
  osVersion: 'string',
}) {}

export class RegisteredBiometricDevice extends /* @__PURE__ */ record({
  active: 'string',
  biometricType: 'string',
  browser: 'string',
  browserVersion: 'string',
  current: 'boolean',
  deviceType: 'string',
  id: 'number',
  model: 'string',
  os: 'string',
  osVersion: 'string',
}) {}

export class RegisterUserRequest extends /* @__PURE__ */ record({
  password: 'string',
  userId: 'string',
}) {}

export class RegisterUserResponse extends /* @__PURE__ */ record({
  registeredOtpPhone: 'string',
  registeredUserId: 'string',
  validUserId: 'boolean',
}) {}

export class RegisterPinOtpRequest extends /* @__PURE__ */ record({
  codeOTP: 'string',
  enrollmentReference: 'string',
  pin: 'string',
  type: 'string',
  uuid: 'string',
}) {}

export class RegisterOtpRequest extends /* @__PURE__ */ record({
  codeOTP: 'string',
  enrollmentReference: 'string',
  type: 'string',
  uuid: 'string',
}) {}

export class RegisterCheckIdResponse extends /* @__PURE__ */ record({
  alreadyRegistered: 'boolean',
  csrf: 'string',
  dormant: 'boolean',
  hasAtm: 'boolean',
  hasAutolease: 'boolean',
  hasCCard: 'boolean',
  hasCardOrAutolease: 'boolean',
  hasDCard: 'boolean',
  hasIvr: 'boolean',
  hasPhoneNumber: 'boolean',
  ninTypes: { map: 'string' },
  openCif: 'boolean',
  smeDisabled: 'boolean',
}) {}

export class RegisterCheckIdRequest extends /* @__PURE__ */ record({
  enrollmentReference: 'string',
  id: 'string',
  ninTypeId: 'string',
}) {}

export class Region extends /* @__PURE__ */ record({
  name: 'string',
  regionCode: 'string',
  regionId: 'string',
  regionIndex: 'string',
}) {}

export class RegionEntry extends /* @__PURE__ */ record({
  name: 'string',
  nameArabic: 'string',
  regionCode: 'string',
  regionId: 'string',
  regionIndex: 'string',
}) {}
