/*
 * Describes a branch or other place with its contacts, position and opening hours.
 */
import { openRecord, record } from '#core/records/record';

export class LocationContact extends /* @__PURE__ */ openRecord({}) {}

/**
 * Each weekday has its own pair of text fields, so Monday's hours need both mondayFromId and
 * mondayToId. location is a list of numbers, read by index and not by key.
 */
export class LocationRest extends /* @__PURE__ */ record({
  address: 'string',
  branchId: 'number',
  city: 'string',
  contacts: [LocationContact],
  entityId: 'string',
  fridayFromId: 'string',
  fridayToId: 'string',
  id: 'string',
  kiosksId: 'boolean',
  location: ['number'],
  mondayFromId: 'string',
  mondayToId: 'string',
  name: 'string',
  phoneId: 'string',
  region: 'string',
  saturdayFromId: 'string',
  saturdayToId: 'string',
  subtypes: 'string',
  sundayFromId: 'string',
  sundayToId: 'string',
  thursdayFromId: 'string',
  thursdayToId: 'string',
  tuesdayFromId: 'string',
  tuesdayToId: 'string',
  type: 'string',
  wednesdayFromId: 'string',
  wednesdayToId: 'string',
}) {}
