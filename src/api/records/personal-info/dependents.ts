/*
 * Describes a customer's dependants and relatives in three shapes that stand alone, none referring
 * to another.
 */
import { openRecord, record } from '#core/records/record';

/**
 * The name is held twice, in four english-prefixed parts and four plain ones, and the parts don't
 * match one to one by key.
 */
export class DependentInformation extends /* @__PURE__ */ record({
  dateOfBirth: 'string',
  dependentGender: 'string',
  dependentId: 'string',
  englishFirstName: 'string',
  englishLastName: 'string',
  englishSecondName: 'string',
  englishThirdName: 'string',
  familyName: 'string',
  fatherName: 'string',
  firstName: 'string',
  grandName: 'string',
  idExpiryDate: 'string',
  kinshipDesc: 'string',
}) {}

export class DependentsRequest extends /* @__PURE__ */ openRecord({
  iqama: 'string',
}) {}

export class RelativeDependentDetails extends /* @__PURE__ */ record({
  dependentIdNumber: 'string',
  dependentIdType: 'string',
  dependentName: 'string',
  relationShip: 'string',
  relationShipType: 'string',
}) {}
