import { openRecord, record } from '#core/records/record';

export class TermsConditionsVersionId extends /* @__PURE__ */ record({
  localizedUrl: 'string',
  publicationDate: 'string',
  urlAr: 'string',
  urlEn: 'string',
  uuid: 'string',
  version: 'number',
}) {}

export class TermsRequest extends /* @__PURE__ */ record({
  purpose: 'string',
}) {}

export class TermsResponse extends /* @__PURE__ */ openRecord({
  termsAndConditionsUrl: 'string',
}) {}
