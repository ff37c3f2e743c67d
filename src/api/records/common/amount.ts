import { openRecord, record } from '#core/records/record';

export class Amount extends /* @__PURE__ */ record({
  currency: 'string',
  customDisplay: 'string',
  decimals: 'number',
  display: 'string',
  value: 'number',
}) {}

/** The currency code of gold, which is counted in grams. */
export const GOLD = 'GGM';

export class Currency extends /* @__PURE__ */ openRecord({
  currency: 'string',
}) {}
