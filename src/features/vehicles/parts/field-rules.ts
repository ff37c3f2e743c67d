import { QuiValidators } from '#kit/forms/models/qui-validators';
import { type QuiValidator } from '#kit/forms/models/validation';
import { fieldRule } from '#shared/forms/field-rule';

/** Nine digits; the country code stands before the field. */
export const mobileNumberRules: QuiValidator[] = [
  QuiValidators.required,
  QuiValidators.onlyNumbers,
  QuiValidators.maxLength(9),
  { type: 'error', customResourceKey: 'private.vehicles.invalidMobile', function: QuiValidators.pattern(/^5\d{8}$/) },
];

export const idNumberRules: QuiValidator[] = [
  QuiValidators.required,
  QuiValidators.onlyNumbers,
  QuiValidators.maxLength(10),
  { type: 'error', customResourceKey: 'private.vehicles.invalidId', function: QuiValidators.minLength(10) },
];

export const periodRules: QuiValidator[] = [
  QuiValidators.required,
  fieldRule<{ hasFromAndTo: boolean }>('period', 'private.vehicles.incompletePeriod', (period) => period.hasFromAndTo),
];
