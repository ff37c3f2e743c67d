import { openRecord, record } from '#core/records/record';

export class TermsRequest extends /* @__PURE__ */ record({
  purpose: 'string',
}) {}

export class TermsResponse extends /* @__PURE__ */ openRecord({
  termsAndConditionsUrl: 'string',
}) {}
