import { record } from '#core/records/record';

import { Amount } from '../common/amount';

export class SadadMOIPaymentHistoryFilter extends /* @__PURE__ */ record({
  biller: 'string',
  channel: 'string',
  dateFrom: 'string',
  dateTo: 'string',
  sadadReferenceNumber: 'string',
  serviceCode: 'string',
}) {}

export class SadadMOIPaymentHistoryAPI extends /* @__PURE__ */ record({
  acountId: 'string',
  amount: Amount,
  bankRefNumber: 'string',
  beneficiaryId: 'number',
  billerDescription: 'string',
  billerId: 'string',
  sadadRefNumber: 'number',
  serviceCode: 'number',
  tranDate: 'string',
}) {}
