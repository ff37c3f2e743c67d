/*
 * Describes a customer's job, work contacts and work address, which details.ts joins into
 * ProfessionalSettings. The nested address pieces come from addresses.ts.
 */
import { record } from '#core/records/record';

import { NationalAddressNumbers, PoBox } from './addresses';

/**
 * dateJoin and dateJoinHijri are separate text fields, so an update has to set both.
 */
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

/**
 * The key is pobox here but poBox in ContactAddress, so a copy by key between them misses it.
 */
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
