/*
 * Describes personal data, addresses and cities in one flat module, taking nested types from its
 * neighbours. Many classes repeat names and fields found in personal-info/details.ts and
 * personal-info/addresses.ts, yet they are separate declarations. A field added on one side
 * therefore doesn't appear on the other, and the import path decides which class a caller gets.
 */
import { openRecord, record, transaction } from '#core/records/record';
import { NationalAddressNumbers, PoBox } from './customer-profile';
import { PersonalSettings, ProfessionalSettings } from './finance-applications';
import { RegionEntry } from './registration';
import { TermsConditionsVersionId } from './shared';

/**
 * The monthly income is described in text, while further kinds of income are only flagged: a true
 * bonus says that there is one, not how much.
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

/**
 * gender, idType and nationality each have a Description twin, but residenceType has none, so its
 * display text has to come from elsewhere.
 */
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
 * Two of the nested classes are declared above and two come from finance-applications, so changing
 * the profile's shape can mean editing either module.
 */
export class CustomerInformation extends /* @__PURE__ */ record({
  contactSettings: 'any',
  financialSettings: FinancialSettings,
  myInformation: MyInformation,
  personalSettings: PersonalSettings,
  professionalSettings: ProfessionalSettings,
}) {}

/**
 * poBox is a nested PoBox here but plain text in the two national address classes below, so code
 * that handles both kinds of address has to tell them apart.
 */
export class ContactAddress extends /* @__PURE__ */ record({
  additionalNo: 'string',
  addressInd: 'string',
  basicNo: 'string',
  city: 'string',
  description: 'string',
  district: 'string',
  poBox: PoBox,
  postalCd: 'string',
  street: 'string',
  unitNo: 'string',
  wassel: NationalAddressNumbers,
}) {}

/**
 * Lacks the terms version, saudiPostResponse and unregisteredAccount that NationalAddress has, and
 * adds isFree and numMaxAttempts. Filling one from the other leaves those fields without a value.
 */
export class NationalAddressODS extends /* @__PURE__ */ record({
  additionalNumber: 'string',
  addressType: 'string',
  basicNumber: 'string',
  city: 'string',
  cityId: 'string',
  customerConsentFlag: 'string',
  district: 'string',
  districtId: 'string',
  isFree: 'boolean',
  maxAttemps: 'boolean',
  nationalAddressFlag: 'string',
  numMaxAttempts: 'number',
  poBox: 'string',
  postCode: 'string',
  region: 'string',
  regionId: 'string',
  street: 'string',
  unitNumber: 'string',
}) {}

/**
 * Built with transaction, whereas NationalAddressODS with nearly the same address fields is a
 * plain record.
 */
export class NationalAddress extends /* @__PURE__ */ transaction({
  additionalNumber: 'string',
  addressType: 'string',
  basicNumber: 'string',
  city: 'string',
  cityId: 'string',
  customerConsentFlag: 'string',
  district: 'string',
  districtId: 'string',
  maxAttempts: 'boolean',
  nationalAddressFlag: 'string',
  poBox: 'string',
  postCode: 'string',
  region: 'string',
  regionId: 'string',
  saudiPostResponse: 'boolean',
  street: 'string',
  termsConditionsVersionId: TermsConditionsVersionId,
  unitNumber: 'string',
  unregisteredAccount: 'any',
}) {}

/**
 * city is the only key shared with NationalAddress; street, district and post code are named
 * differently, so each has to be mapped by hand.
 */
export class InternationalAddress extends /* @__PURE__ */ record({
  buildingNumber: 'string',
  city: 'string',
  country: 'string',
  districtName: 'string',
  isValid: 'boolean',
  streetName: 'string',
  zipCode: 'string',
}) {}

/**
 * verified is independent of lastVerificationRequest: a date of request alone doesn't show that
 * the address was confirmed.
 */
export class MailResponse extends /* @__PURE__ */ record({
  email: 'string',
  lastVerificationRequest: 'string',
  verified: 'boolean',
}) {}

/**
 * verifyAddressAttemptsLimits is a boolean, so it can't tell a screen how many attempts are left.
 */
export class AddressVerificationSettings extends /* @__PURE__ */ record({
  verifyAddressAttemptsLimits: 'boolean',
  verifyAddressCodeExpiried: 'boolean',
  verifyAddressCodeExpiry: 'string',
  verifyAddressCodeSent: 'string',
  verifyAddressStatusCode: 'string',
}) {}

/**
 * The number is kept as text so that leading zeros survive: '0123' turned into a number would
 * become 123.
 */
export class AddressVerification extends /* @__PURE__ */ transaction({
  verificationNumber: 'string',
}) {}

export class CityOpeningEntry extends /* @__PURE__ */ record({
  cityCode: 'string',
  desc: 'string',
  mappingId: 'string',
}) {}

/**
 * mappingId is kept apart from cityCode, as in CityOpeningEntry, so don't use one in place of the
 * other.
 */
export class CityOpening extends /* @__PURE__ */ record({
  cityCode: 'string',
  descAr: 'string',
  descEn: 'string',
  mappingId: 'string',
}) {}

export class CityDTO extends /* @__PURE__ */ record({
  cityCode: 'string',
  name: 'string',
  nameArabic: 'string',
}) {}

/**
 * RegionEntry is imported from registration, not from personal-info/addresses.ts, so a change to
 * the class there need not reach this one.
 */
export class City extends /* @__PURE__ */ record({
  cityCode: 'string',
  cityId: 'string',
  name: 'string',
  nameArabic: 'string',
  region: RegionEntry,
}) {}

export class BooleanAndMessageResponse extends /* @__PURE__ */ openRecord({}) {}

export class CheckConfirmBlockedResult extends /* @__PURE__ */ openRecord({}) {}
