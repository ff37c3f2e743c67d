import { openRecord, record, transaction } from '#core/records/record';

export class WorkInformation extends /* @__PURE__ */ record({
  dateJoin: 'string',
  dateJoinHijri: 'string',
  employerName: 'string',
  employerStatus: 'string',
  employmentStatus: 'string',
  jobTitle: 'string',
  lstAcademicQual: 'string',
  lstBusActivity: 'string',
  lstBusActivityDescription: 'string',
  lstBusSubActivity: 'string',
  lstBusSubActivityDescription: 'string',
  lstOccupation: 'string',
  occupation: 'string',
}) {}

export class WorkContactInformation extends /* @__PURE__ */ record({
  email: 'string',
  fax: 'string',
  mobileNo: 'string',
  phoneNo: 'string',
}) {}

export class NationalAddressNumbers extends /* @__PURE__ */ record({
  additionalNo: 'string',
  basicNo: 'string',
  unitNo: 'string',
}) {}

export class PoBox extends /* @__PURE__ */ openRecord({}) {}

export class WorkAddress extends /* @__PURE__ */ record({
  addressInd: 'string',
  city: 'string',
  description: 'string',
  district: 'string',
  pobox: PoBox,
  postalCd: 'string',
  street: 'string',
  wassel: NationalAddressNumbers,
}) {}

export class ActivityFile extends /* @__PURE__ */ record({
  activityFileExt: 'string',
  activityFileName: 'string',
  base64File: 'string',
  comment: 'string',
}) {}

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
