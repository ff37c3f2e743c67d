import { openRecord, record } from '#core/records/record';

import { Amount } from '../common/amount';

export class RateOriginAmount extends /* @__PURE__ */ openRecord({
  rateFinalAmount: Amount,
  rateOriginAmount: Amount,
}) {}

export class CrossCurrencyDeal extends /* @__PURE__ */ record({
  convertedAmount: Amount,
  currencyExpiryTime: 'number',
  rateOriginAmount: RateOriginAmount,
  timeOfConversion: 'string',
}) {}
