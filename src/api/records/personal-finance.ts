import { record, transaction } from '#core/records/record';
import { Amount } from './amount';
import { MonthlyExpensesBreakdown } from './authorisation-letters';
import { GenerateDocument } from './loans';
import { AccountOperationsFlags, AccountType, Currency, LeaseInstallmentTotals, PortfolioCashAccount } from './shared';
import { LoanSettlementEntry } from './takaful-and-finance';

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

export class LoanDocumentsLmp extends /* @__PURE__ */ transaction({
  applicationNumber: 'string',
  applicationType: 'string',
  callbackResult: 'boolean',
  documents: [GenerateDocument],
}) {}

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

export class LoanTransactions extends /* @__PURE__ */ record({
  balance: Amount,
  credit: Amount,
  debit: Amount,
  id: 'number',
  postingDate: 'string',
  postingDateDays: 'number',
  transactionDescription: 'string',
}) {}

export class KeyEmployerBankResponse extends /* @__PURE__ */ record({
  arabicName: 'string',
  commitmentLetter: 'boolean',
  employerCode: 'string',
  englishName: 'string',
  status: 'string',
}) {}

export class CommonImages extends /* @__PURE__ */ record({
  channel: 'string',
  defaultImage: 'string',
  imageData: ['Blob'],
  imageId: 'number',
  imageType: 'string',
  modificationDate: 'string',
  status: 'string',
  type: 'string',
}) {}

export class CommonImageUrl extends /* @__PURE__ */ record({
  defaultImage: 'boolean',
  lastModified: 'string',
  url: 'string',
}) {}

export class HlInfo extends /* @__PURE__ */ record({
  countryOfBirth: 'string',
  countryOfBirthDescription: 'string',
  currentSponsor: 'boolean',
  dateOfBirth: 'string',
  familiyNameArabic: 'string',
  familiyNameEnglish: 'string',
  fatherNameArabic: 'string',
  fatherNameEnglish: 'string',
  firstNameArabic: 'string',
  firstNameEnglish: 'string',
  gender: 'string',
  genderDescription: 'string',
  grandFatherNameArabic: 'string',
  grandFatherNameEnglish: 'string',
  hlCustomer: 'boolean',
  idExpiryDate: 'string',
  idIssueDate: 'string',
  idIssuePlace: 'string',
  idIssuePlaceDescription: 'string',
  idType: 'string',
  idTypeDescription: 'string',
  nationality: 'string',
  nationalityDescription: 'string',
  sponsorLinked: 'boolean',
}) {}

export class HlInfoResponse extends /* @__PURE__ */ record({
  elmValid: 'boolean',
  hlInfo: HlInfo,
  message: 'string',
}) {}
