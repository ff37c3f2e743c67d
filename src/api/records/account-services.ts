import { constants } from '#core/records/constants';
import { openRecord, record, transaction } from '#core/records/record';
import { Amount } from './amount';
import { SecuredAccountTypeInfo } from './complaint-registration';
import { AccountOperationsFlags, AccountType, Currency, LeaseInstallmentTotals, PortfolioCashAccount } from './shared';

export class AccountDetail extends /* @__PURE__ */ record({
  accountCreatedDate: 'string',
  allowtransaction: 'boolean',
  alreadyPaidAmount: Amount,
  autoLeaseInstallments: [LeaseInstallmentTotals],
  balance: Amount,
  balanceSAR: Amount,
  balanceShares: Amount,
  balanceUsd: Amount,
  branchLocation: 'string',
  branchName: 'string',
  capitalizedInterestRemainingToBePaid: 'string',
  carBrand: 'string',
  carModel: 'string',
  carModelYear: 'string',
  cashAccounts: [PortfolioCashAccount],
  creditReturnDate: 'string',
  currency: Currency,
  earlySettlementReason: 'string',
  formatedIban: 'string',
  heldFunds: Amount,
  hidden: 'boolean',
  hideBalance: 'boolean',
  iban: 'string',
  id: 'number',
  installmentArrears: 'number',
  linkedAccountId: 'number',
  linkedAccountNumber: 'string',
  locked: 'boolean',
  maxBalance: Amount,
  minBalance: Amount,
  nickName: 'string',
  number: 'string',
  numberOfDrivers: 'number',
  operations: AccountOperationsFlags,
  overdraft: Amount,
  overdraftLimits: Amount,
  owner: 'string',
  portfolioNumber: 'string',
  primary: 'boolean',
  profitRate: 'number',
  remainingAmount: Amount,
  remainingPrincipalToBePaid: 'string',
  returnsAccrued: Amount,
  status: 'string',
  statusDescription: 'string',
  theoreticalInterestCalculated: 'string',
  theoreticalPrincipalBalance: 'string',
  type: AccountType,
}) {}

export class NewAccountOpeningRequest extends /* @__PURE__ */ transaction({
  accountId: SecuredAccountTypeInfo,
  copySignature: 'boolean',
  copySignatureResult: 'string',
  currency: 'string',
  currencyDescription: 'string',
  linkedAccountCurrency: 'string',
  linkedAccountId: 'number',
  linkedAccountNumber: 'string',
  linkedAccountPrimary: 'boolean',
  locale: 'string',
  newAccountIBAN: 'string',
  newAccountNumber: 'string',
  primaryAccountId: 'string',
  reason: 'string',
  reasonDescription: 'string',
  showCopySignature: 'boolean',
}) {}

export class BalanceVisibility extends /* @__PURE__ */ record({
  hidden: 'boolean',
}) {}

export class BenevaAccountDetails extends /* @__PURE__ */ record({
  accountNumber: 'string',
  amountAtMaturity: Amount,
  amountInterest: Amount,
  amountPrincipal: Amount,
  fromDate: 'string',
  hidden: 'boolean',
  id: 'number',
  locked: 'boolean',
  nickName: 'string',
  toDate: 'string',
}) {}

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

export class DepositAccountCreationRequest extends /* @__PURE__ */ record({
  accountId: 'string',
  cif: 'string',
  emailSent: 'boolean',
  iban: 'string',
  idType: 'string',
  natiionality: 'string',
  onlineAccountOpeningId: 'string',
  status: 'string',
}) {}

export const DepositAccountCreationRequestEnums = {
  Status: /* @__PURE__ */ constants('ACTIVE', 'PENDING'),
};

export class AccountActivationRequest extends /* @__PURE__ */ record({
  accountNumber: 'string',
  expectedTotalDeposits: Amount,
  expectedTotalWithdrawals: Amount,
  mobileNumber: 'string',
  purpose: 'string',
}) {}

export class AccountDocumentUpload extends /* @__PURE__ */ record({
  accountNumber: 'string',
  data: 'string',
  name: 'string',
}) {}

export class CustomerRelationshipManagerDetails extends /* @__PURE__ */ record({
  rmBranchCity: 'string',
  rmBranchName: 'string',
  rmName: 'string',
}) {}

export class ContactMeVideoAction extends /* @__PURE__ */ record({
  activityId: 'string',
  arabicFirstName: 'string',
  arabicLastName: 'string',
  cif: 'string',
  dueDate: 'string',
  firstName: 'string',
  lastName: 'string',
  operation: 'string',
  platform: 'string',
  primaryContactId: 'string',
  rmId: 'string',
  searchSpecification: 'string',
  status: 'string',
  type: 'string',
  videoLink: 'string',
}) {}

export class WorkerAccountLinkTransaction extends /* @__PURE__ */ transaction({
  employerCodeToDelink: 'string',
  employerCodeToLink: 'string',
  identificationNumber: 'string',
  shortCIFWorker: 'string',
  smsTemplate: 'string',
  workerAccount: 'string',
  workerAccountIBAN: 'string',
}) {}

export class WorkerAccountOpeningTransaction extends /* @__PURE__ */ transaction({
  currency: 'string',
  currencyDescription: 'string',
  employerCodeToDelink: 'string',
  employerCodeToLink: 'string',
  identificationNumber: 'string',
  reason: 'string',
  reasonDescription: 'string',
  shortCIFWorker: 'string',
  smsTemplate: 'string',
  workerAccount: 'string',
  workerAccountIBAN: 'string',
}) {}

export class WorkerAccountLinkResponse extends /* @__PURE__ */ record({
  employerCodeToDelink: 'string',
  employerCodeToLink: 'string',
  message: 'string',
  operation: 'string',
  shortCIFWorker: 'string',
  workerAccountIBAN: 'string',
  workerAccountNumber: 'string',
}) {}

export class SponsorRequestStatus extends /* @__PURE__ */ record({
  siebleNumber: 'string',
  sponsor: 'string',
  status: 'string',
}) {}

export class CheckNewAccountOpeningResponse extends /* @__PURE__ */ openRecord({}) {}
