import { record, transaction } from '#core/records/record';

import { Amount } from '../common/amount';

export class SadadRaiseRefundTransaction extends /* @__PURE__ */ transaction({
  description: 'string',
  reason: 'string',
  reasonDesc: 'string',
  refundAmount: Amount,
  refundIdResponse: 'string',
}) {}

export class SadadAccountRefundFilter extends /* @__PURE__ */ record({
  dateFrom: 'string',
  dateTo: 'string',
  refundId: 'string',
  status: 'number',
  transactionId: 'string',
}) {}

export class SadadAccountRefundDetails extends /* @__PURE__ */ record({
  refundReason: 'string',
  rejectionReason: 'string',
  remarks: 'string',
  requestedBy: 'string',
}) {}

export class SadadAccountRefund extends /* @__PURE__ */ record({
  approvedAmount: Amount,
  closureDate: 'string',
  createDate: 'string',
  details: SadadAccountRefundDetails,
  index: 'number',
  refundID: 'string',
  requestedAmount: Amount,
  status: 'string',
  statusCode: 'string',
  transactionAmount: Amount,
  transactionDate: 'string',
  transactionID: 'string',
}) {}
