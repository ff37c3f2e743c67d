import { record } from '#core/records/record';

export class BulkActivationCallbackRequest extends /* @__PURE__ */ record({
  autoRequest: 'boolean',
  beneficiaryORLA: ['string'],
  beneficiarySarie: ['string'],
  beneficiarySwift: ['string'],
  mobileNumber: 'string',
  reloadCallTime: 'number',
  result: 'boolean',
}) {}

export class ActivationCallbackTransRequest extends /* @__PURE__ */ record({
  autoRequest: 'boolean',
  beneficiaryIndex: 'number',
  mobileNumber: 'string',
  reloadCallTime: 'number',
  result: 'boolean',
  type: 'string',
}) {}

export class RecipientActivationCallbackRequest extends /* @__PURE__ */ record({
  autoRequest: 'boolean',
  mobileNumber: 'string',
  recipientId: 'string',
  recipientType: 'string',
  reloadCallTime: 'number',
  result: 'boolean',
}) {}

export class CommonsActivationCallbackRequest extends /* @__PURE__ */ record({
  autoRequest: 'boolean',
  cif: 'string',
  mobileNumber: 'string',
  registrationCode: 'string',
  reloadCallTime: 'number',
  result: 'boolean',
  serialNumber: 'string',
}) {}

export class CommonsCallbackRequest extends /* @__PURE__ */ record({
  appNumber: 'string',
  appType: 'string',
  branch: 'string',
  callCode: 'string',
  cif: 'string',
  mobileNumber: 'string',
  productType: 'string',
  registrationCode: 'string',
  reloadCallTime: 'number',
  result: 'boolean',
}) {}

export class ModuleCallbackRequest extends /* @__PURE__ */ record({
  mobileNumber: 'string',
  moduleName: 'string',
  result: 'boolean',
  type: 'string',
}) {}

export class ActivateRequest extends /* @__PURE__ */ record({
  activate: 'boolean',
}) {}

export class OutBoundCallDetails extends /* @__PURE__ */ record({
  currentCallCount: 'number',
  maxAttemptsCount: 'number',
  nextCallTime: 'string',
  phoneNumber: 'string',
  remainingAttempts: 'number',
}) {}
