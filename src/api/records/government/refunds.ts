import { record, transaction } from '#core/records/record';

import { Account } from '../accounts/account';
import { Amount } from '../common/amount';
import { ValueHolder } from '../common/responses';
import { MOIParam } from './payments';

export class RefundRecordAPI extends /* @__PURE__ */ record({
  accountId: 'string',
  beneficiaryID: ValueHolder,
  billerID: 'string',
  channelId: 'number',
  correlationId: 'string',
  customerId: ValueHolder,
  displayStatus: ValueHolder,
  expiryDate: 'string',
  journalId: 'string',
  ownerBankId: 'string',
  refundAmount: Amount,
  refundId: 'string',
  refundProcessDate: 'string',
  refundRequestDate: 'string',
  refundStatus: 'string',
  refundTransactionId: 'number',
  refundType: 'string',
  sadadRefundTransactionId: 'number',
  serviceCode: 'string',
  shortCIF: 'string',
}) {}

export class MOIRefundResult extends /* @__PURE__ */ record({
  date: 'string',
  daysToRefund: 'number',
  refundId: 'string',
  refundStatusCode: 'string',
  refundStatusDescription: 'string',
}) {}

export class MOIRefund extends /* @__PURE__ */ transaction({
  account: Account,
  beneficiaryId: 'string',
  biller: 'string',
  params: [MOIParam],
  result: MOIRefundResult,
  service: 'string',
}) {}

export class MOIRefundFilter extends /* @__PURE__ */ record({
  biller: 'string',
  dateFrom: 'string',
  dateTo: 'string',
  ownerBankId: 'string',
  radioSel: 'string',
  refundId: 'string',
  service: 'string',
  statusId: 'string',
}) {}
