/*
 * Describes a customer's KYC data and the smaller answers around it. CustomerKYCInformationDto is
 * the root: it nests the work, finance, address and personal parts, and the finance part nests
 * three classes more. A wealth level is thus reached as
 * financialDetails.sourceOfWealthDetails.wealthLevel. Parts are declared before the classes that
 * name them, since the field lists are evaluated on load. The classes after the root stand outside
 * that tree.
 */
import { openRecord, record, transaction } from '#core/records/record';

/**
 * academicQualification and occupationCode each have a Desc twin. Changing a code without its twin
 * leaves the two disagreeing, as nothing here links them.
 */
export class KYCEducationAndWorkDto extends /* @__PURE__ */ record({
  academicQualification: 'string',
  academicQualificationDesc: 'string',
  additionalInfo: 'string',
  additionalNumber: 'string',
  cityCode: 'string',
  dateOfJoining: 'string',
  employerCode: 'string',
  employerName: 'string',
  employerStatus: 'string',
  jobTitle: 'string',
  occupationCode: 'string',
  occupationDesc: 'string',
  poBox: 'string',
  postalCode: 'string',
  regionCode: 'string',
  workTelephone: 'string',
}) {}

/**
 * The kinds of income are text here, while FinancialSettings in details.ts has booleans. Some keys
 * differ as well, overTime against overtime and allowances against allowance, so moving data
 * between the two needs both a conversion and a key mapping.
 */
export class KYCAdditionalIncomeSourceDto extends /* @__PURE__ */ record({
  additionalIncomeInfo: 'string',
  additionalIncomeInfoDesc: 'string',
  additionalWork: 'string',
  allowances: 'string',
  bonus: 'string',
  commission: 'string',
  incomeInfo: 'string',
  investmentIncome: 'string',
  others: 'string',
  othersIncomeInfo: 'string',
  overTime: 'string',
  rentIncome: 'string',
  trade: 'string',
}) {}

/**
 * Three fixed keys and not a list: a shorter answer leaves later keys unfilled, and a fourth
 * country has no field.
 */
export class KYCMainThreeCountriesDto extends /* @__PURE__ */ record({
  country1: 'string',
  country2: 'string',
  country3: 'string',
}) {}

/**
 * additionalWealthNone is an ordinary field beside the kinds of wealth. Nothing in the declaration
 * stops it from being set along with one of them, so the code that fills the record has to keep
 * them consistent.
 */
export class KYCSourceOfWealthDetailsDto extends /* @__PURE__ */ record({
  additionalWealthDetails: 'string',
  additionalWealthDetailsDesc: 'string',
  additionalWealthInheritance: 'string',
  additionalWealthInvestment: 'string',
  additionalWealthNone: 'string',
  additionalWealthOthers: 'string',
  additionalWealthRealEstate: 'string',
  additionalWealthTrade: 'string',
  wealthLevel: 'string',
  wealthLevelDesc: 'string',
}) {}

/**
 * Main income lies directly on this class, while additional income, countries and wealth are
 * nested. Proof follows the same split by name only: proofOfAdditionalIncome is here, not inside
 * additionalIncomeSource.
 */
export class KYCFinancialDetailsDto extends /* @__PURE__ */ record({
  additionalIncomeSource: KYCAdditionalIncomeSourceDto,
  mainRevenueInfo: 'string',
  mainRevenueInfoDesc: 'string',
  mainThreeCountriesToTransferToAndFrom: KYCMainThreeCountriesDto,
  none: 'string',
  paymentMethod: 'string',
  paymentMethodDesc: 'string',
  proofOfAdditionalIncome: 'string',
  proofOfMainIncome: 'string',
  proofOfMainIncomeDesc: 'string',
  sourceOfMainRevenue: 'string',
  sourceOfMainRevenueDesc: 'string',
  sourceOfWealthDetails: KYCSourceOfWealthDetailsDto,
}) {}

/**
 * Shares district, postalCode, street and unitNumber with KYCNationalAddressDto, but has city
 * where that class has cityCode, so one can't stand in for the other.
 */
export class KYCHomeAddressDto extends /* @__PURE__ */ record({
  city: 'string',
  district: 'string',
  homeCountry: 'string',
  homeTelephone: 'string',
  poBox: 'string',
  postalCode: 'string',
  street: 'string',
  unitNumber: 'string',
}) {}

/**
 * The key is postalCode here but postCode in the NationalAddress of addresses.ts, and the city and
 * region are given by code.
 */
export class KYCNationalAddressDto extends /* @__PURE__ */ record({
  additionalNumber: 'string',
  basicNumber: 'string',
  cityCode: 'string',
  district: 'string',
  postalCode: 'string',
  regionCode: 'string',
  street: 'string',
  unitNumber: 'string',
}) {}

/**
 * The four name parts each have a twin with the suffix English. hasDisability is text, so compare
 * its value before relying on disabilityType.
 */
export class KYCPersonalInfoEducationDto extends /* @__PURE__ */ record({
  countryOfBirth: 'string',
  dateOfBirth: 'string',
  disabilityType: 'string',
  email: 'string',
  expiryDate: 'string',
  familyName: 'string',
  familyNameEnglish: 'string',
  firstName: 'string',
  firstNameEnglish: 'string',
  gender: 'string',
  hasDisability: 'string',
  idVerNum: 'string',
  issueDate: 'string',
  issuePlace: 'string',
  maritalStatus: 'string',
  maritalStatusDesc: 'string',
  mobile: 'string',
  nationality: 'string',
  placeOfBirth: 'string',
  promotionalMessages: 'string',
  relationshipType: 'string',
  residency: 'string',
  residencyDesc: 'string',
  secondName: 'string',
  secondNameEnglish: 'string',
  sponsorName: 'string',
  thirdName: 'string',
  thirdNameEnglish: 'string',
}) {}

/**
 * Built with transaction, unlike the parts it nests, which are plain records. The name and mobile
 * number of the relation sit at this level, while relationshipType is inside personalInformation.
 */
export class CustomerKYCInformationDto extends /* @__PURE__ */ transaction({
  cif: 'string',
  educationAndWork: KYCEducationAndWorkDto,
  familyNameRelation: 'string',
  financialDetails: KYCFinancialDetailsDto,
  homeCountryAddress: KYCHomeAddressDto,
  idType: 'string',
  kycFlag: 'string',
  mobileNumberRelation: 'string',
  nationalAddress: KYCNationalAddressDto,
  personalInformation: KYCPersonalInfoEducationDto,
}) {}

/** The merged-bank screens read `KycIdInformation` instead, which has the birth dates. */
export class KycPartyInformation extends /* @__PURE__ */ record({
  canUpdate: 'boolean',
  customerIdNumberExpired: 'boolean',
  idExpiryDateG: 'string',
  idExpiryDateHijri: 'string',
  idNumber: 'string',
  idType: 'string',
  idTypeDescription: 'string',
  message: 'string',
}) {}

/**
 * The list elements are declared 'any', so check a notification's fields before use. The button's
 * label and its visibility are separate fields, and a label alone doesn't mean that the button is
 * to be shown.
 */
export class KycNotificationsResponse extends /* @__PURE__ */ record({
  lblButton: 'string',
  notifications: ['any'],
  showKycUpdateButton: 'boolean',
}) {}

export class CustomerHighRiskInd extends /* @__PURE__ */ openRecord({}) {}

export class CustomerKYCUpdatableDto extends /* @__PURE__ */ openRecord({
  updatable: 'boolean',
}) {}

/**
 * relationShip and relationShipType match the keys of RelativeDependentDetails, but the person's
 * own fields carry the pep prefix. IndividualPEPDetails declares its list as 'any', so it isn't
 * tied to this class.
 */
export class RelativePEPDetails extends /* @__PURE__ */ record({
  pepEmployerName: 'string',
  pepIdNumber: 'string',
  pepIdType: 'string',
  pepName: 'string',
  pepOccupation: 'string',
  pepTitle: 'string',
  relationShip: 'string',
  relationShipType: 'string',
}) {}

/** The dependants of a politically exposed customer. */
export class IndividualPEPDetails extends /* @__PURE__ */ openRecord({
  relatedDetails: ['any'],
}) {}
