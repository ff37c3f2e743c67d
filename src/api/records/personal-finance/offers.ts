/*
 * Covers a loan offer, the documents of an application and the input of the loan calculator. The
 * documents and the input share applicationNumber and applicationType as common keys; the offer
 * has neither, only its own id and number. Settlements come from early-settlement.ts, which
 * therefore has to load before the classes here are built.
 */
import { record, transaction } from '#core/records/record';

import { AccountOperationsFlags, AccountType, LeaseInstallmentTotals, PortfolioCashAccount } from '../accounts/account';
import { Amount, Currency } from '../common/amount';
import { GenerateDocument } from '../common/documents';
import { MonthlyExpensesBreakdown } from './applications';
import { LoanSettlementEntry } from './early-settlement';

/**
 * Money comes in two forms. Balances and fees are Amount objects, but
 * capitalizedInterestRemainingToBePaid, remainingPrincipalToBePaid and the two theoretical figures
 * are text. Convert the text before adding: in JavaScript '100' + 50 gives '10050', not 150.
 */
export class LoanOfferLmp extends /* @__PURE__ */ record({
  adminFee: Amount,
  allowtransaction: 'boolean',
  alreadyPaidAmount: Amount,
  amount: Amount,
  aprAmount: Amount,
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
  description: 'string',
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
  profitRate: 'number',
  remainingAmount: Amount,
  remainingPrincipalToBePaid: 'string',
  status: 'string',
  statusDescription: 'string',
  tenor: 'number',
  theoreticalInterestCalculated: 'string',
  theoreticalPrincipalBalance: 'string',
  title: 'string',
  type: AccountType,
}) {}

/**
 * The square brackets make documents a list of GenerateDocument. callbackResult is a field of its
 * own, so an empty list need not mean a false result.
 */
export class LoanDocumentsLmp extends /* @__PURE__ */ transaction({
  applicationNumber: 'string',
  applicationType: 'string',
  callbackResult: 'boolean',
  documents: [GenerateDocument],
}) {}

/**
 * Each of the two files has its name in a separate field, because Base64 text holds only the
 * content. The encoding turns every 3 bytes into 4 characters, so a 3 MB file adds about 4 MB to
 * the request.
 */
export class LoanCalculatorInputLmp extends /* @__PURE__ */ record({
  amount: Amount,
  applicationNumber: 'string',
  applicationType: 'string',
  /** The file as Base64 text: a `Blob` would become `{}` in JSON. */
  commitmentLetter: 'any',
  commitmentLetterFileName: 'string',
  commodityType: 'string',
  gracePeriod: 'number',
  housingRent: Amount,
  installmentAmount: Amount,
  loanAccountIndex: 'number',
  loanPurpose: 'string',
  minimumAmount: Amount,
  numberOfDependents: 'number',
  purposeOther: 'string',
  responsibleLendingInput: MonthlyExpensesBreakdown,
  salary: Amount,
  /** The file as Base64 text: a `Blob` would become `{}` in JSON. */
  salaryCertificate: 'any',
  salaryCertificateFileName: 'string',
  settlements: [LoanSettlementEntry],
  tenor: 'number',
  typeOfResidency: 'string',
  vendor: 'string',
}) {}
