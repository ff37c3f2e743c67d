import { record } from '#core/records/record';

import { Account } from '../accounts/account';
import { Amount } from '../common/amount';

export class SadadPaymentHistoryFilter extends /* @__PURE__ */ record({
  billerGroupId: 'number',
  billerId: 'string',
  channel: 'string',
  dateFrom: 'string',
  dateTo: 'string',
  subscribeNumber: 'string',
}) {}

export class SadadPaymentSummaryDTOAPI extends /* @__PURE__ */ record({
  billAmount: Amount,
  billerDescription: 'string',
  billerId: 'string',
  channel: 'number',
  channelDescription: 'string',
  journalId: 'string',
  paymentAccount: Account,
  paymentDate: 'string',
  paymentType: 'string',
  paymentTypeDesc: 'string',
  sadadRefNum: 'string',
  subscriberNumber: 'string',
}) {}
