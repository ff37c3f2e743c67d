/*
 * Carries the password for a reset and the id for a forgotten-id lookup.
 */
import { openRecord, record } from '#core/records/record';

export class ResetPasswordRequest extends /* @__PURE__ */ record({
  password: 'string',
}) {}

export class ForgotIdResponse extends /* @__PURE__ */ openRecord({
  userId: 'string',
}) {}
