import { openRecord, record } from '#core/records/record';

export class OaoInitInfoRest extends /* @__PURE__ */ openRecord({}) {}

export class UrlResponse extends /* @__PURE__ */ openRecord({
  url: 'string',
}) {}

export class OnboardingOtpRequest extends /* @__PURE__ */ record({
  mobile: 'string',
  otp: 'string',
}) {}

export class OnlineAccountOpening extends /* @__PURE__ */ openRecord({
  additionalNumber: 'any',
  adult: 'any',
  birthdayCalendarType: 'string',
  buildingNumber: 'any',
  checkOtp: 'boolean',
  cif: 'any',
  cifFound: 'boolean',
  city: 'any',
  countryOfBirth: 'any',
  dateBirthGregorian: 'string',
  dateBirthHijri: 'string',
  dateOfBirth: 'string',
  district: 'any',
  email: 'string',
  enrollmentReference: 'string',
  familiyNameArabic: 'string',
  familiyNameEnglish: 'string',
  fatherNameArabic: 'string',
  firstNameArabic: 'string',
  firstNameEnglish: 'string',
  gender: 'any',
  grandFatherNameArabic: 'string',
  homePhoneNumber: 'string',
  idExpiryDate: 'string',
  idExpiryDateGregorian: 'string',
  idIssueDate: 'string',
  idIssueDateGreg: 'string',
  idIssuePlace: 'string',
  idType: 'string',
  idTypeDescription: 'string',
  maritalStatus: 'any',
  mobileNumber: 'string',
  nationality: 'any',
  occupation: 'string',
  onlineAccountOpeningId: 'string',
  placeOfBirth: 'any',
  postalCode: 'any',
  range: 'string',
  streetName: 'any',
  tundraCustomer: 'boolean',
  unitNumber: 'any',
}) {}
