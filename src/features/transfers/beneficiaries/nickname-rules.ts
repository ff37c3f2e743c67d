import { BENEFICIARY_FIELD_LENGTHS } from '../beneficiary-facts';
import { nicknameValidator } from '#shared/forms/app-validators';
import { QuiValidators } from '#kit/forms/models/qui-validators';

export const nicknameRules = [
  QuiValidators.required,
  QuiValidators.pattern(/\S/),
  QuiValidators.maxLength(BENEFICIARY_FIELD_LENGTHS.nickname),
  nicknameValidator,
];
