import { transaction } from '#core/records/record';

export class ChangeUserId extends /* @__PURE__ */ transaction({
  newUserId: 'string',
}) {}

export class ChangePassword extends /* @__PURE__ */ transaction({
  currentPassword: 'string',
  newPassword: 'string',
}) {}

export class ResetIVRPINPassword extends /* @__PURE__ */ transaction({
  newIVRPIN: 'string',
  renewIVRPIN: 'string',
}) {}
