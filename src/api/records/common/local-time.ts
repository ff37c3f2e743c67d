import { openRecord, record } from '#core/records/record';

export class DurationFieldType extends /* @__PURE__ */ openRecord({}) {}

export class DateTimeFieldType extends /* @__PURE__ */ record({
  durationType: DurationFieldType,
  name: 'string',
  rangeDurationType: DurationFieldType,
}) {}

export class DurationField extends /* @__PURE__ */ record({
  name: 'string',
  precise: 'boolean',
  supported: 'boolean',
  type: DurationFieldType,
  unitMillis: 'number',
}) {}

export class DateTimeField extends /* @__PURE__ */ record({
  durationField: DurationField,
  leapDurationField: DurationField,
  lenient: 'boolean',
  maximumValue: 'number',
  minimumValue: 'number',
  name: 'string',
  rangeDurationField: DurationField,
  supported: 'boolean',
  type: DateTimeFieldType,
}) {}

export class Chronology extends /* @__PURE__ */ openRecord({}) {}

export class LocalTimeValue extends /* @__PURE__ */ record({
  chronology: Chronology,
  fieldTypes: [DateTimeFieldType],
  fields: [DateTimeField],
  hourOfDay: 'number',
  millisOfDay: 'number',
  millisOfSecond: 'number',
  minuteOfHour: 'number',
  secondOfMinute: 'number',
  values: ['number'],
}) {}
