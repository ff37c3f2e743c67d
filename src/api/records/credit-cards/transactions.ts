import { record } from '#core/records/record';

import { Amount } from '../common/amount';
import { LocalTimeValue } from '../common/local-time';

export class PendingTransaction extends /* @__PURE__ */ record({
  amountSR: Amount,
  amountSRStr: 'string',
  authorizationId: 'string',
  cardTypeHolderName: 'string',
  creditDebit: 'string',
  flagInstallmentProgram: 'string',
  merchant: 'string',
  merchantId: 'string',
  receivedId: 'string',
  recordId: 'number',
  statusCode: 'string',
  statusDescription: 'string',
  transactionAmount: Amount,
  transactionAmountStr: 'string',
  transactionDate: 'string',
  transactionDateStr: 'string',
  transactionId: 'number',
  transactionTime: LocalTimeValue,
  transactionTimeStr: 'string',
}) {}

export class PendingDeclinedTransactionsRest extends /* @__PURE__ */ record({
  declinedListSize: 'number',
  pendingListSize: 'number',
  transactions: [PendingTransaction],
}) {}

export class CompletedTransaction extends /* @__PURE__ */ record({
  amount: Amount,
  amountSR: Amount,
  cardTypeHolderName: 'string',
  creditDebit: 'string',
  date: 'string',
  description: 'string',
  endDate: 'string',
  flagInstallmentProgram: 'string',
  hasComplaints: 'boolean',
  installmentFullAmount: Amount,
  installmentMarkup: Amount,
  itemCategory: 'string',
  itemId: 'string',
  location: 'string',
  merchant: 'string',
  paymentPlanEligibility: 'string',
  periodCombo: 'string',
  postingDate: 'string',
  recordId: 'number',
  recordNumber: 'string',
  remaining: 'string',
  startDate: 'string',
  status: 'string',
  transactionAmount: Amount,
  transactionCode: 'string',
  transactionDate: 'string',
  transactionDescription: 'string',
  transactionId: 'number',
  transactionStatus: 'string',
  transactionType: 'string',
}) {}
