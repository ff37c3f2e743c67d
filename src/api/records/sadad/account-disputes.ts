import { record, transaction } from '#core/records/record';

import { Amount } from '../common/amount';

export class SadadRaiseDisputeTransaction extends /* @__PURE__ */ transaction({
  description: 'string',
  disputeIdResponse: 'string',
  reason: 'string',
  reasonDesc: 'string',
}) {}

export class SadadAccountDisputeFilter extends /* @__PURE__ */ record({
  dateFrom: 'string',
  dateTo: 'string',
  disputeId: 'string',
  disputeReason: 'string',
  status: 'number',
  transactionId: 'string',
}) {}

export class SadadAccountDisputeDetail extends /* @__PURE__ */ record({
  assignedBank: 'string',
  assignedUserId: 'string',
  disputeAmount: Amount,
  disputeDate: 'string',
  disputeDetails: 'string',
  disputeReason: 'number',
  remarks: 'string',
}) {}

export class SadadAccountDispute extends /* @__PURE__ */ record({
  category: 'number',
  categoryDescription: 'string',
  disputeID: 'string',
  index: 'number',
  requestedDate: 'string',
  sadadAccountDisputeDetail: SadadAccountDisputeDetail,
  status: 'string',
  statusCode: 'string',
  transactionAmount: Amount,
  transactionID: 'string',
}) {}
