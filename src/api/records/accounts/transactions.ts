import { record } from '#core/records/record';

import { Amount, Currency } from '../common/amount';

export class AccountTransaction extends /* @__PURE__ */ record({
  accountHolder: 'string',
  accountHolderName: 'string',
  additionalInfo: 'string',
  alreadyCancelledOrNotCancellable: 'boolean',
  amount: Amount,
  atmMachineId: 'string',
  balance: Amount,
  branch: 'string',
  cancellationDate: 'string',
  cancellationFeeAmount: 'string',
  cancellationReason: 'string',
  category: 'number',
  channelId: 'string',
  currency: Currency,
  formattedProcessingDate: 'string',
  hasComplaints: 'boolean',
  hideExtraDescription: 'boolean',
  id: 'number',
  journalId: 'string',
  nextRecordId: 'number',
  orderDate: 'string',
  paymenentStatus: 'string',
  paymentCancellationFlag: 'string',
  postingDate: 'string',
  postingTime: 'string',
  processingDate: 'string',
  promoCode: 'string',
  sariecanellableCandidate: 'boolean',
  swiftcanellableCandidate: 'boolean',
  transactionAccount: 'string',
  transactionCode: 'string',
  transactionCodeDescription: 'string',
  transactionDescription: 'string',
  transactionDescription4: 'string',
  transactionExtraDescription: 'string',
  transactionType: 'string',
  uti: 'string',
  valueDate: 'string',
}) {}

export class UpdateDetailsRequest extends /* @__PURE__ */ record({
  accountId: 'string',
  category: 'string',
  customizedDescription: 'string',
  journalId: 'string',
  postingDate: 'string',
  processingDate: 'string',
}) {}

export class TransactionSearchRequest extends /* @__PURE__ */ record({
  amountFrom: 'number',
  amountTo: 'number',
  dateFrom: 'string',
  dateTo: 'string',
  size: 'number',
}) {}

export class SaveTransactionRequest extends /* @__PURE__ */ record({
  accountId: 'number',
  journalId: 'string',
  postingDate: 'string',
  postingTime: 'string',
  transactionCode: 'string',
  txId: 'number',
}) {}
