/*
 * Validation rules for an ID number and for a period.
 */
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { type QuiValidator } from '#kit/forms/models/validation';
import { fieldRule } from '#shared/forms/field-rule';

/**
 * The two length rules together allow exactly 10 digits; nine fail with the text of `invalidId`.
 */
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
