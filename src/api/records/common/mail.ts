import { record } from '#core/records/record';

export class MailRequest extends /* @__PURE__ */ record({
  description: 'string',
  email: 'string',
  fileBase64: 'string',
  fileName: 'string',
  from: 'string',
  recipientName: 'string',
  subject: 'string',
  to: 'string',
}) {}

export class MailResponse extends /* @__PURE__ */ record({
  email: 'string',
  lastVerificationRequest: 'string',
  verified: 'boolean',
}) {}
