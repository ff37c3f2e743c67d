import { record } from '#core/records/record';

export class UserCaptchaStatus extends /* @__PURE__ */ record({
  captcha: 'boolean',
  fullName: 'string',
  status: 'string',
  userName: 'string',
}) {}

export class CaptchaValidation extends /* @__PURE__ */ record({
  captchaId: 'string',
  errors: 'string',
  success: 'boolean',
  userEnteredCaptchaCode: 'string',
}) {}
