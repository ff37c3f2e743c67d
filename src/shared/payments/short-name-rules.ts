import { QuiValidators } from '#kit/forms/models/qui-validators';
import { type QuiValidator } from '#kit/forms/models/validation';

import { nicknameValidator } from '../forms/app-validators';

/** A short name of a bill, a number or a payer. */
export const shortNameRules = (longest: number): QuiValidator[] => [
  QuiValidators.required,
  QuiValidators.maxLength(longest),
  nicknameValidator,
];
