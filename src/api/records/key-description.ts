import { openRecord } from '#core/records/record';

export class KeyDescriptionResponse extends /* @__PURE__ */ openRecord({
  description: 'string',
  key: 'string',
}) {}
