import { record, transaction } from '#core/records/record';

export class PelixTransaction extends /* @__PURE__ */ transaction({
  accountNumbers: ['string'],
}) {}

export class PelixDto extends /* @__PURE__ */ record({
  accountNumber: 'string',
  primary: 'boolean',
  qrId: 'string',
}) {}
