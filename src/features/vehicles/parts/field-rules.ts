import { QuiValidators } from '#kit/forms/models/qui-validators';
import { type QuiValidator } from '#kit/forms/models/validation';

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
  {
    type: 'error',
    customResourceKey: 'private.vehicles.incompletePeriod',
    function: { name: 'period', validatorFn: ({ value }) => (!value || value.hasFromAndTo ? null : { period: true }) },
  },
];
