/*
 * Lists the checks for a beneficiary's nickname: it must be filled in, have at most 30 characters
 * and pass `nicknameValidator`.
 */
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { nicknameValidator } from '#shared/forms/app-validators';

import { BENEFICIARY_FIELD_LENGTHS } from '../beneficiary-facts';

export const nicknameRules = [
  QuiValidators.required,
  QuiValidators.maxLength(BENEFICIARY_FIELD_LENGTHS.nickname),
  nicknameValidator,
];
