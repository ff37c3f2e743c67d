import { record } from '#core/records/record';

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
