import { openRecord, record, transaction } from '#core/records/record';

import { Account } from '../accounts/account';
import { Amount } from '../common/amount';
import { CrossCurrencyDeal } from '../transfers/exchange-rates';
import { TransferFee } from '../transfers/fees';
import { TransferOutput } from '../transfers/transfer';
import { LightAccount } from './account';

export class OlpTransferTransaction extends /* @__PURE__ */ transaction({
  account: Account,
  amount: Amount,
  crossCurrencyDeal: CrossCurrencyDeal,
  fee: TransferFee,
  instruction1: 'string',
  instruction2: 'string',
  journalId: 'string',
  lightAccount: LightAccount,
  output: TransferOutput,
  purposeReason: 'string',
  totalAmount: Amount,
  transferType: 'string',
}) {}

export class SadadAccountTransactionFilter extends /* @__PURE__ */ record({
  bankReferencenumber: 'string',
  dateFrom: 'string',
  dateTo: 'string',
  merchantAlias: 'string',
  merchantName: 'string',
  searchType: 'number',
  transactionID: 'string',
  transactionStatus: 'number',
}) {}

export class SadadAccountTransaction extends /* @__PURE__ */ record({
  amount: Amount,
  amountForeignCurrency: Amount,
  bankRef: 'string',
  consumer: 'string',
  dateTime: 'string',
  dispute: 'boolean',
  merchant: 'string',
  refund: 'boolean',
  remainingRefundAmount: Amount,
  status: 'string',
  statusCode: 'string',
  transactionID: 'string',
  transactionType: 'number',
}) {}

export class SadadAccountTransactionDetails extends /* @__PURE__ */ record({
  abReferenceNumber: 'string',
  amountInForeignCurrency: Amount,
  fxRate: 'string',
  ibReferenceNumber: 'string',
  merchantId: 'string',
  merchantName: 'string',
  olpId: 'string',
  paymentAmount: Amount,
  sadadTransactionNumber: 'string',
  status: 'string',
  statusDetails: 'string',
  transactionDate: 'string',
}) {}

export class SadadAccountFilterStatus extends /* @__PURE__ */ openRecord({}) {}
