/*
 * Describes a customer's identity document, a renewed expiry date, and the personal details
 * returned with a validity flag. HlInfoResponse wraps HlInfo, so the latter has to be declared
 * first.
 */
import { record, transaction } from '#core/records/record';

import { TermsConditionsVersionId } from '../common/terms';

/**
 * birthDate, elmExpiryDate and expiryDate each have a Hijri twin. Both are plain text and nothing
 * here derives one from the other, so set them together.
 */
export class KycIdInformation extends /* @__PURE__ */ transaction({
  birthDate: 'string',
  birthDateHijri: 'string',
  canUpdate: 'boolean',
  customerCreationDate: 'string',
  elmExpiryDate: 'string',
  elmExpiryDateHijri: 'string',
  expiryDate: 'string',
  expiryDateHijri: 'string',
  idExpiryMessage: 'string',
  idIssuePlace: 'string',
  idNumber: 'string',
  idType: 'string',
  idTypeDescription: 'string',
  nationalityCode: 'string',
  occupation: 'string',
  occupationDescription: 'string',
  termsId: TermsConditionsVersionId,
}) {}

/**
 * result is text, not a boolean, so compare its value instead of testing it for truth.
 */
export class ExpiryDateNewerDto extends /* @__PURE__ */ record({
  idExpiryDateNew: 'string',
  message: 'string',
  newIdExpiryDateHijri: 'string',
  result: 'string',
}) {}

/**
 * Names come in four parts, each in Arabic and English. Coded fields such as gender have a
 * Description twin for display.
 */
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

/**
 * elmValid sits outside hlInfo, so it can be read without touching the nested details.
 */
export class HlInfoResponse extends /* @__PURE__ */ record({
  elmValid: 'boolean',
  hlInfo: HlInfo,
  message: 'string',
}) {}
