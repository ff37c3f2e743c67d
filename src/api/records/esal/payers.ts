import { openRecord, transaction } from '#core/records/record';

export class SadadPayer extends /* @__PURE__ */ openRecord({
  payerId: 'string',
  shortName: 'string',
}) {}

export class SadadPayerTransaction extends /* @__PURE__ */ transaction({
  action: 'string',
  payer: SadadPayer,
  payers: [SadadPayer],
}) {}
