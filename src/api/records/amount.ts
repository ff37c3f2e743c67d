import { record } from '#core/records/record';

/** A sum of money as the bank formats it: `display` without the currency, `value` to calculate with. */
export class Amount extends /* @__PURE__ */ record({
  currency: 'string',
  customDisplay: 'string',
  decimals: 'number',
  display: 'string',
  value: 'number',
}) {}
