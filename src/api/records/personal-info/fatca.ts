/*
 * Holds a customer's FATCA answers and the values that the tax residence answer can take.
 */
import { constants } from '#core/records/constants';
import { openRecord, transaction } from '#core/records/record';

/**
 * Countries and tax numbers each have three numbered fields instead of a list, so a fourth has no
 * place. isDueDiligencePerformed is text, and even 'false' would pass a truth test.
 */
export class CustomerFATCADetails extends /* @__PURE__ */ transaction({
  atinNumber: 'string',
  capacityOfSignature: 'string',
  country1: 'string',
  country2: 'string',
  country3: 'string',
  customerName: 'string',
  customerNumber: 'string',
  fatcaClass: 'string',
  fatcaStatus: 'string',
  function: 'string',
  idNumber: 'string',
  idType: 'string',
  isDueDiligencePerformed: 'string',
  lastAmendmentChannel: 'string',
  lastAmendmentDate: 'string',
  lastAmendmentUser: 'string',
  lastObtainedInquiry: 'string',
  ownerBirthCountry: 'string',
  ownerBirthCountryDescription: 'string',
  ownerNationality: 'string',
  ownerNationalityDescription: 'string',
  rmInquiryProvidedBy: 'string',
  ssNumber: 'string',
  taxIdNumber1: 'string',
  taxIdNumber2: 'string',
  taxIdNumber3: 'string',
  taxResident: 'string',
  usTIN: 'string',
  usaCLN: 'string',
  usaCLNSubmittingDate: 'string',
  usaNationalityRenouncingDate: 'string',
}) {}

/**
 * A refusal is a value of its own: testing for anything other than YES would lump it together with
 * NO.
 */
export const CustomerFATCADetailsEnums = {
  TaxResident: /* @__PURE__ */ constants('YES', 'NO', 'I_REFUSE_TO_DISCLOSE'),
};

export class CustomerFATCADetailsv extends /* @__PURE__ */ openRecord({}) {}
