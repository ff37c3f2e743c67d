/*
 * Gives the shapes for postal and national addresses, for checking an address by code, and for
 * city and region lookups. NationalAddress and AddressVerification are built with transaction, the
 * others with record or openRecord. work.ts also uses NationalAddressNumbers and PoBox, so a
 * change to either reaches the work address too.
 */
import { openRecord, record, transaction } from '#core/records/record';

import { TermsConditionsVersionId } from '../common/terms';

export class NationalAddressNumbers extends /* @__PURE__ */ record({
  additionalNo: 'string',
  basicNo: 'string',
  unitNo: 'string',
}) {}

/**
 * Names no fields, so code that reads a post box can't learn its keys from this class.
 */
export class PoBox extends /* @__PURE__ */ openRecord({}) {}

/**
 * The additional, basic and unit numbers exist twice, directly on the address and again under
 * wassel. Nothing here keeps the two sets equal.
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
 * Pairs the flag maxAttemps with the count numMaxAttempts. NationalAddress has only a flag, under
 * the key maxAttempts, so a copy by key between the two does not carry it over.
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
 * verifyAddressCodeExpiried is a flag and verifyAddressCodeExpiry is text. Testing the text for
 * truth instead gives true for any value that isn't empty.
 */
export class AddressVerificationSettings extends /* @__PURE__ */ record({
  verifyAddressAttemptsLimits: 'boolean',
  verifyAddressCodeExpiried: 'boolean',
  verifyAddressCodeExpiry: 'string',
  verifyAddressCodeSent: 'string',
  verifyAddressStatusCode: 'string',
}) {}

export class AddressVerification extends /* @__PURE__ */ transaction({
  verificationNumber: 'string',
}) {}

export class CityOpeningEntry extends /* @__PURE__ */ record({
  cityCode: 'string',
  desc: 'string',
  mappingId: 'string',
}) {}

/**
 * Carries both languages where CityOpeningEntry has a single desc, so turning one into the other
 * means choosing descAr or descEn; cityCode and mappingId carry over as they are.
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

export class RegionEntry extends /* @__PURE__ */ record({
  name: 'string',
  nameArabic: 'string',
  regionCode: 'string',
  regionId: 'string',
  regionIndex: 'string',
}) {}

/**
 * Extends the CityDTO fields with cityId and a nested region, which is why RegionEntry has to be
 * declared above.
 */
export class City extends /* @__PURE__ */ record({
  cityCode: 'string',
  cityId: 'string',
  name: 'string',
  nameArabic: 'string',
  region: RegionEntry,
}) {}

/**
 * Has the fields of RegionEntry except nameArabic. regionIndex is text, so sort it as a number: as
 * text, '10' comes before '9'.
 */
export class Region extends /* @__PURE__ */ record({
  name: 'string',
  regionCode: 'string',
  regionId: 'string',
  regionIndex: 'string',
}) {}
