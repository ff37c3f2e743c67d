import { openRecord, record } from '#core/records/record';

export class KeyDescriptionResponse extends /* @__PURE__ */ openRecord({
  description: 'string',
  key: 'string',
}) {}

export class KeyIntegerDescriptionResponse extends /* @__PURE__ */ openRecord({
  description: 'string',
  key: 'number',
}) {}

export class KeyNumberResponse extends /* @__PURE__ */ openRecord({}) {}

export class TypedCodeDescription extends /* @__PURE__ */ record({
  code: 'string',
  description: 'string',
  type: 'string',
}) {}

export class NamedCodeEntry extends /* @__PURE__ */ record({
  code: 'string',
  name: 'string',
  nameArabic: 'string',
}) {}
