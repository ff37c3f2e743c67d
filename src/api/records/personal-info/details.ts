/*
 * Gathers the parts of a customer's profile and the update that is sent for it.
 * CustomerInformation is the nested form, built from the settings classes above it;
 * UpdateMyInformation is flat and uses key prefixes in place of nesting. The work classes come
 * from work.ts, which itself imports addresses.ts, so both have to load first.
 */
import { openRecord, record, transaction } from '#core/records/record';

import { WorkAddress, WorkContactInformation, WorkInformation } from './work';

/**
 * base64File holds content only, so the name and extension travel in their own fields.
 */
export class ActivityFile extends /* @__PURE__ */ record({
  activityFileExt: 'string',
  activityFileName: 'string',
  base64File: 'string',
  comment: 'string',
}) {}

/**
 * The prefixes contact, personal and prof stand for the groups, except in cityHome and cityWork,
 * where the group comes last. For example, profWasselBasicNumber is the flat form of a basicNo
 * under wassel. All values are text, so a number of dependants has to be turned into a string
 * first.
 */
export class UpdateMyInformation extends /* @__PURE__ */ transaction({
  cityHome: 'string',
  cityWork: 'string',
  contactAddressType: 'string',
  contactDescription: 'string',
  contactDistrict: 'string',
  contactEmail: 'string',
  contactPoBoxPoBox: 'string',
  contactPostalCode: 'string',
  contactStreet: 'string',
  contactWasselAdditionalNumber: 'string',
  contactWasselBasicNumber: 'string',
  contactWasselUnitNumber: 'string',
  personalNumberOfDependents: 'string',
  personalResidenceType: 'string',
  profAcademic: 'string',
  profAddressType: 'string',
  profDescription: 'string',
  profDistrict: 'string',
  profEmail: 'string',
  profPoBoxPoBox: 'string',
  profPostalCode: 'string',
  profStreet: 'string',
  profWasselAdditionalNumber: 'string',
  profWasselBasicNumber: 'string',
  profWasselUnitNumber: 'string',
}) {}

export class ProfessionalSettings extends /* @__PURE__ */ record({
  workAddress: WorkAddress,
  workContactInformation: WorkContactInformation,
  workInformation: WorkInformation,
}) {}

/**
 * numberDependents is text, and the string '0' counts as true in JavaScript, so convert it before
 * testing whether there are dependants.
 */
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

/**
 * Each kind of income is a flag of its own, so several can be true at once.
 */
export class FinancialSettings extends /* @__PURE__ */ record({
  additionalIncomeSources: 'string',
  additionalWork: 'boolean',
  allowance: 'boolean',
  bonus: 'boolean',
  commission: 'boolean',
  investmentIncome: 'boolean',
  monthtlyIncomeInfo: 'string',
  monthtlyIncomePaymnetMethod: 'string',
  overtime: 'boolean',
  rentIncome: 'boolean',
  srcMonthlyIncome: 'string',
}) {}

export class MyInformation extends /* @__PURE__ */ record({
  addName: 'string',
  dateOfBirth: 'string',
  dateOfExpireHijriID: 'string',
  dateOfExpireOfId: 'string',
  defaultName: 'string',
  email: 'string',
  gender: 'string',
  genderDescription: 'string',
  idNumber: 'string',
  idType: 'string',
  idTypeDescription: 'string',
  nationality: 'string',
  nationalityDescription: 'string',
  residenceType: 'string',
  corvelDrbPayTesting: 'string',
}) {}

/**
 * contactSettings is declared 'any', so unlike its four neighbours it gives a reader no field list
 * to rely on.
 */
export class CustomerInformation extends /* @__PURE__ */ record({
  contactSettings: 'any',
  financialSettings: FinancialSettings,
  myInformation: MyInformation,
  personalSettings: PersonalSettings,
  professionalSettings: ProfessionalSettings,
}) {}

export class CheckConfirmBlockedResult extends /* @__PURE__ */ openRecord({}) {}
