import { record, transaction } from '#core/records/record';

import { Account } from '../accounts/account';
import { Amount } from '../common/amount';
import { GenerateDocument } from '../common/documents';
import { LoanSettlementEntry } from './early-settlement';
import { CampaignListTypeRest } from './top-up';

export class MonthlyExpensesBreakdown extends /* @__PURE__ */ record({
  communication: Amount,
  education: Amount,
  food: Amount,
  healthcare: Amount,
  insurance: Amount,
  nonBankFinances: Amount,
  otherCosts: Amount,
  rent: Amount,
  totalMonthlyExpenses: Amount,
  transportation: Amount,
  workersWages: Amount,
}) {}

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

export class KeyEmployerBankResponse extends /* @__PURE__ */ record({
  arabicName: 'string',
  commitmentLetter: 'boolean',
  employerCode: 'string',
  englishName: 'string',
  status: 'string',
}) {}
