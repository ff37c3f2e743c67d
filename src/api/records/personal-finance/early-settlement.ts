/*
 * Holds the data for paying off a loan early: the customer, the amounts, the accounts and the
 * request that carries them together. Classes nest by naming one another in their field lists.
 * Those lists are evaluated at module load, so a nested class has to stand above its user and the
 * imported ones must have loaded already.
 */
import { record, transaction } from '#core/records/record';

import { Account } from '../accounts/account';
import { Amount } from '../common/amount';
import { ComplaintRequestStatus } from '../incidents/complaints';
import { LoanAccount } from './loans';

/**
 * maxAttempts is a boolean here, so it can say whether a limit applies but not how many tries
 * there were.
 */
export class CustomerNationalAddress extends /* @__PURE__ */ record({
  additionalNumber: 'string',
  addressType: 'string',
  available: 'boolean',
  basicNumber: 'string',
  city: 'string',
  cityId: 'string',
  customerConsentFlag: 'string',
  district: 'string',
  districtId: 'string',
  districtL2: 'string',
  maxAttempts: 'boolean',
  nationalAddressFlag: 'string',
  notBlankValues: 'boolean',
  poBox: 'string',
  postCode: 'string',
  region: 'string',
  regionId: 'string',
  saudiPostResponse: 'boolean',
  street: 'string',
  streetL2: 'string',
  unitNumber: 'string',
}) {}

/**
 * Only the address is nested; the rest is flat. Dates are plain text, so a caller has to parse
 * them before comparing, while dependents is a real number.
 */
export class CustomerDetails extends /* @__PURE__ */ record({
  birthDate: 'string',
  cif: 'string',
  dependents: 'number',
  ekycFlag: 'string',
  email: 'string',
  employerCode: 'string',
  employerNameAra: 'string',
  employerNameEng: 'string',
  expiryDate: 'string',
  familyName: 'string',
  firstName: 'string',
  fullName: 'string',
  homeBranch: 'string',
  idIssuancePlace: 'string',
  idNumber: 'string',
  idType: 'string',
  lang: 'string',
  legalEntity: 'string',
  maritalStatus: 'string',
  middleName: 'string',
  mobile: 'string',
  nacCode: 'string',
  nacDesc: 'string',
  nationalAddress: CustomerNationalAddress,
  otherIncome: 'string',
  rmArabicName: 'string',
  rmContactNumber: 'string',
  rmEmail: 'string',
  rmEnglishName: 'string',
  segmentCode: 'string',
  sex: 'string',
  sublegalEntity: 'string',
  yakeenFlag: 'string',
}) {}

/**
 * The four fields here recur in ApplyEarlySettlementRequest with the same names and types, so they
 * can be carried over key by key; change both together.
 */
export class AfterSalesDetails extends /* @__PURE__ */ record({
  customerDetails: CustomerDetails,
  earlySettlementAmount: Amount,
  markupAmount: Amount,
  totalAmount: Amount,
}) {}

export class ApplyEarlySettlementRequest extends /* @__PURE__ */ transaction({
  complaint: ComplaintRequestStatus,
  currentAccount: Account,
  customerDetails: CustomerDetails,
  earlySettlementAmount: Amount,
  journalId: 'string',
  loanAccount: LoanAccount,
  markupAmount: Amount,
  totalAmount: Amount,
}) {}

/**
 * LoanCalculatorInputLmp in offers.ts holds a list of these, so a change here also alters the
 * calculator input.
 */
export class LoanSettlementEntry extends /* @__PURE__ */ record({
  accountNumber: 'string',
  description: 'string',
  id: 'number',
  settlementAccount: LoanAccount,
  settlementAmount: Amount,
  title: 'string',
}) {}
