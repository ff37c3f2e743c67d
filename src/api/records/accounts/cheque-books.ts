import { record, transaction } from '#core/records/record';

export class ChequeBookRequest extends /* @__PURE__ */ transaction({
  accountCacheId: 'number',
  accountId: 'string',
  autoReissuance: 'string',
  autoReissuanceDescription: 'string',
  bookType: 'string',
  bookTypeDescription: 'string',
  journalId: 'string',
  nBooks: 'string',
  receivingBranch: 'string',
  receivingBranchDescription: 'string',
}) {}

export class OrderChequeBookStatus extends /* @__PURE__ */ record({
  autoReorder: 'string',
  branch: 'string',
  cacheId: 'number',
  chequeCount: 'string',
  formattedOrderDate: 'string',
  from: 'string',
  orderDate: 'string',
  pickUp: 'string',
  status: 'string',
  to: 'string',
  type: 'string',
}) {}
