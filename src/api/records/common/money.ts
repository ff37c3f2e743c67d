import { record } from '#core/records/record';

export class CurrencyUnit extends /* @__PURE__ */ record({
  code: 'string',
  countryCodes: ['string'],
  currencyCode: 'string',
  decimalPlaces: 'number',
  defaultFractionDigits: 'number',
  numeric3Code: 'string',
  numericCode: 'number',
  pseudoCurrency: 'boolean',
  symbol: 'string',
}) {}

export class BigMoney extends /* @__PURE__ */ record({
  amount: 'number',
  amountMajor: 'number',
  amountMajorInt: 'number',
  amountMajorLong: 'number',
  amountMinor: 'number',
  amountMinorInt: 'number',
  amountMinorLong: 'number',
  currencyScale: 'boolean',
  currencyUnit: CurrencyUnit,
  minorPart: 'number',
  negative: 'boolean',
  negativeOrZero: 'boolean',
  positive: 'boolean',
  positiveOrZero: 'boolean',
  scale: 'number',
  zero: 'boolean',
}) {}

export class Money extends /* @__PURE__ */ record({
  amount: 'string',
  bigMoney: BigMoney,
  currency: CurrencyUnit,
  value: 'number',
}) {}
