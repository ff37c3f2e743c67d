import { openRecord, record, transaction } from '#core/records/record';

import { Amount } from '../common/amount';
import { OlpTransferTransaction } from '../sadad/account-transactions';
import { CapitalTransfer } from './capital';
import { DonationsTransfer } from './donations';
import { OwnTransfer, Transfer } from './transfer';

export class RecentTransfer extends /* @__PURE__ */ record({
  accountFromCurrency: 'string',
  accountFromIban: 'string',
  accountFromNickname: 'string',
  accountToCurrency: 'string',
  accountToIban: 'string',
  accountToNickname: 'string',
  instruction1: 'string',
  instruction2: 'string',
  purposeOfPayment: 'string',
  transferAmount: Amount,
  transferDate: 'string',
  transferIndex: 'number',
  transferType: 'string',
}) {}

export class RecentTransferResponse extends /* @__PURE__ */ record({
  capitalTransfer: CapitalTransfer,
  donationsTransfer: DonationsTransfer,
  ownTransfer: OwnTransfer,
  sadadTransfer: OlpTransferTransaction,
  transfer: Transfer,
}) {}

export class BeneficiaryTransactionPeriodFilter extends /* @__PURE__ */ record({
  amountFrom: 'number',
  amountTo: 'number',
  beneficiaryId: 'string',
  beneficiaryType: 'string',
  inOut: 'string',
  period: 'string',
  transactionType: 'string',
}) {}

export class BeneficiaryTransactionDateFilter extends /* @__PURE__ */ record({
  amountFrom: 'number',
  amountTo: 'number',
  beneficiaryId: 'string',
  beneficiaryType: 'string',
  dateFrom: 'string',
  dateTo: 'string',
  inOut: 'string',
  transactionType: 'string',
}) {}

export class FinancialTransaction extends /* @__PURE__ */ record({
  amount: Amount,
  beneficiaryAccount: 'string',
  beneficiaryName: 'string',
  debitAccount: 'string',
  referenceNunmber: 'string',
  succes: 'boolean',
  transactionDate: 'string',
  transactionIndex: 'number',
  transferType: 'string',
  transferTypeDescription: 'string',
}) {}

export class TransactionInquiryDropdownValues extends /* @__PURE__ */ openRecord({}) {}

export class TransactionWithAmount extends /* @__PURE__ */ transaction({
  amount: Amount,
  dummy: 'string',
}) {}

export class TransactionPeriodFilter extends /* @__PURE__ */ record({
  amountFrom: Amount,
  amountTo: Amount,
  period: 'string',
  status: 'string',
  transactionType: 'string',
}) {}

export class TransactionDateFilter extends /* @__PURE__ */ record({
  amountFrom: Amount,
  amountTo: Amount,
  dateFrom: 'string',
  dateTo: 'string',
  status: 'string',
  transactionType: 'string',
}) {}

export class AmountDateRangeFilter extends /* @__PURE__ */ record({
  amountFrom: Amount,
  amountTo: Amount,
  dateFrom: 'string',
  dateTo: 'string',
}) {}
