import { record } from '#core/records/record';

export class BankCodeEntry extends /* @__PURE__ */ record({
  bankBICCode: 'string',
  bankCode: 'string',
  name: 'string',
  shortName: 'string',
}) {}
