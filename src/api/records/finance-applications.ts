import { record, transaction } from '#core/records/record';
import { Amount } from './amount';
import { WorkAddress, WorkContactInformation, WorkInformation } from './customer-profile';
import { CampaignListTypeRest, GenerateDocument } from './loans';
import { Account } from './shared';
import { LoanSettlementEntry } from './takaful-and-finance';

export class PricingDetailsLmp extends /* @__PURE__ */ record({
  adminFee: Amount,
  applicationNumber: 'string',
  aprAmount: Amount,
  campaignListTypeRests: [CampaignListTypeRest],
  commodityFee: Amount,
  eligible: 'boolean',
  eligibleAmount: Amount,
  firstInstallment: Amount,
  lastInstallment: Amount,
  maxFinanceAmount: Amount,
  minimumAmount: Amount,
  netAmount: Amount,
  numberOfCommodities: 'number',
  principalAmount: Amount,
  profitAmount: Amount,
  profitRate: 'number',
  remainingInstallments: Amount,
  salary: Amount,
  settlementAccount: Account,
  settlementAmount: Amount,
  settlements: [LoanSettlementEntry],
  totalLoanAmount: Amount,
  vatAdminFee: Amount,
  vatCommodityCommission: Amount,
}) {}

export class PersonalFinanceApplicationLmp extends /* @__PURE__ */ transaction({
  account: Account,
  adminFee: Amount,
  amount: Amount,
  applicationNumber: 'string',
  applicationStatus: 'string',
  applicationType: 'string',
  aprAmount: Amount,
  campaignListTypeRests: [CampaignListTypeRest],
  /** The file as Base64 text: a `Blob` would become `{}` in JSON. */
  commitmentLetter: 'any',
  commitmentLetterFileName: 'string',
  commodityFee: Amount,
  commodityType: 'string',
  computedMonthlySalary: Amount,
  documents: [GenerateDocument],
  eligibleAmount: Amount,
  firstCallbackAttempts: 'string',
  firstInstallment: Amount,
  gracePeriod: 'number',
  housingRent: Amount,
  lastInstallment: Amount,
  loanAccountIndex: 'number',
  loanPurpose: 'string',
  maxFinanceAmount: Amount,
  netAmount: Amount,
  numberOfCommodities: 'number',
  numberOfDependents: 'number',
  principalAmount: Amount,
  profitAmount: Amount,
  profitRate: 'number',
  purposeOther: 'string',
  remainingInstallments: Amount,
  repaymentAccount: Account,
  salary: Amount,
  /** The file as Base64 text: a `Blob` would become `{}` in JSON. */
  salaryCertificate: 'any',
  salaryCertificateFileName: 'string',
  settlements: [LoanSettlementEntry],
  tenor: 'number',
  totalLoanAmount: Amount,
  totalMonthlyExpenses: Amount,
  typeOfResidency: 'string',
  vatAdminFee: Amount,
  vatCommodityCommission: Amount,
  vendor: 'string',
}) {}

export class OutBoundCallDetails extends /* @__PURE__ */ record({
  currentCallCount: 'number',
  maxAttemptsCount: 'number',
  nextCallTime: 'string',
  phoneNumber: 'string',
  remainingAttempts: 'number',
}) {}

export class ProfessionalSettings extends /* @__PURE__ */ record({
  workAddress: WorkAddress,
  workContactInformation: WorkContactInformation,
  workInformation: WorkInformation,
}) {}

export class PersonalSettings extends /* @__PURE__ */ record({
  dateOfBirth: 'string',
  gender: 'string',
  homeCountryAdress: 'string',
  idType: 'string',
  martialStatus: 'string',
  numberDependents: 'string',
  placeOfIssueID: 'string',
  residenceType: 'string',
}) {}

export class PersonalContactInformation extends /* @__PURE__ */ record({
  email: 'string',
  mobileNo: 'string',
  phoneNo: 'string',
}) {}

export class OaoTundraStepRest extends /* @__PURE__ */ record({
  accountsDone: 'boolean',
  accountsStandingDone: { map: 'boolean' },
  beneficiariesDone: 'boolean',
  cardsDone: 'boolean',
  legalStatusValid: 'boolean',
  onboardingDone: 'boolean',
  shortCif: 'string',
  standingDone: 'boolean',
  tundraCustomer: 'boolean',
  tundraOrlaCustomer: 'boolean',
}) {}

export class UserCaptchaStatus extends /* @__PURE__ */ record({
  captcha: 'boolean',
  fullName: 'string',
  status: 'string',
  userName: 'string',
}) {}
