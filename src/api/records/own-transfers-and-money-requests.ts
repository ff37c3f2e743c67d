import { openRecord, record, transaction } from '#core/records/record';
import { Amount } from './amount';
import { OlpTransferTransaction } from './sadad-accounts';
import {
  Account,
  AccountOperationsFlags,
  AccountType,
  Beneficiary,
  CrossCurrencyDeal,
  Currency,
  LeaseInstallmentTotals,
  PortfolioCashAccount,
  TransferFee,
  TransferOutput,
} from './shared';
import { Transfer } from './transfers';

export class OwnTransfer extends /* @__PURE__ */ transaction({
  accountFrom: Account,
  accountTo: Account,
  amount: Amount,
  crossCurrencyDeal: CrossCurrencyDeal,
  fee: TransferFee,
  journalId: 'string',
  narration: 'string',
  output: TransferOutput,
  totalAmount: Amount,
  vatAmount: Amount,
}) {}

export class DonationPurpose extends /* @__PURE__ */ openRecord({
  description: 'string',
}) {}

export class DonationBeneficiary extends /* @__PURE__ */ record({
  accountNumber: 'string',
  charityName: 'string',
  id: 'number',
  purpose: DonationPurpose,
  purposes: [DonationPurpose],
}) {}

export class DonationsTransfer extends /* @__PURE__ */ transaction({
  accountFrom: Account,
  amount: Amount,
  crossCurrencyDeal: CrossCurrencyDeal,
  donationBeneficiary: DonationBeneficiary,
  fee: TransferFee,
  journalId: 'string',
  narration: 'string',
  purpose: 'string',
  purposeDescription: 'string',
}) {}

export class InvestmentAccount extends /* @__PURE__ */ record({
  allowtransaction: 'boolean',
  alreadyPaidAmount: Amount,
  autoLeaseInstallments: [LeaseInstallmentTotals],
  balance: Amount,
  balanceShares: Amount,
  balanceUsd: Amount,
  branchLocation: 'string',
  branchName: 'string',
  capitalizedInterestRemainingToBePaid: 'string',
  carBrand: 'string',
  carModel: 'string',
  carModelYear: 'string',
  cashAccounts: [PortfolioCashAccount],
  currency: Currency,
  currencyDescription: 'string',
  earlySettlementReason: 'string',
  formatedIban: 'string',
  hidden: 'boolean',
  hideBalance: 'boolean',
  iban: 'string',
  id: 'number',
  installmentArrears: 'number',
  linkedAccountId: 'number',
  linkedAccountNumber: 'string',
  locked: 'boolean',
  nickName: 'string',
  number: 'string',
  numberOfDrivers: 'number',
  operations: AccountOperationsFlags,
  overdraft: Amount,
  portfolioNumber: 'string',
  primary: 'boolean',
  remainingAmount: Amount,
  remainingPrincipalToBePaid: 'string',
  status: 'string',
  statusCode: 'string',
  statusDescription: 'string',
  theoreticalInterestCalculated: 'string',
  theoreticalPrincipalBalance: 'string',
  type: AccountType,
}) {}

export class CapitalTransfer extends /* @__PURE__ */ transaction({
  account: Account,
  amount: Amount,
  crossCurrencyDeal: CrossCurrencyDeal,
  fee: 'string',
  instruction1: 'string',
  instruction2: 'string',
  investmentAccount: InvestmentAccount,
  journalId: 'string',
  purposeReason: 'string',
  totalAmount: Amount,
}) {}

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

export class RequestMoneyTaskInformation extends /* @__PURE__ */ record({
  accountFrom: 'string',
  accountTo: Account,
  amount: Amount,
  authorizerFullName: 'string',
  authorizerShortCif: 'string',
  initiatorFullName: 'string',
  processInstanceId: 'string',
  purpose: 'string',
}) {}

export class RequestMoneyTaskTransaction extends /* @__PURE__ */ transaction({
  processInstanceId: 'string',
  requestMoneyTaskInformation: RequestMoneyTaskInformation,
}) {}

export class RequestMoneyProcessTransaction extends /* @__PURE__ */ transaction({
  processInstanceId: 'string',
}) {}

export class RequestMoney extends /* @__PURE__ */ transaction({
  account: Account,
  amount: Amount,
  beneficiary: Beneficiary,
  message: 'string',
}) {}
