import { record } from '#core/records/record';

export class AppleEncryptedPassRequest extends /* @__PURE__ */ record({
  certificateLeaf: 'string',
  certificateSubCA: 'string',
  nonce: 'string',
  nonceSignature: 'string',
}) {}

export class AppleEncryptedPassData extends /* @__PURE__ */ record({
  activationData: 'string',
  encryptedPassData: 'string',
  wrappedKey: 'string',
}) {}
