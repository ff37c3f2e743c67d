import { QuiValidators } from '#kit/forms/models/qui-validators';
import type { QuiValidatorEntry } from '#kit/forms/models/validation';

import { check, fieldRule } from './field-rule';

/** For names and numbers that are taken already, also with a blank behind them. */
export const notInListValidator = (list: readonly string[], message: string): QuiValidatorEntry =>
  fieldRule('notInList', message, (text) => !list.includes(text.trim()));

/** Short names of beneficiaries, bills and mobile numbers: letters of any script, digits and a little between them. */
export const nicknameValidator: QuiValidatorEntry = fieldRule('nickname', 'common.validators.nickname', (text) =>
  /^[\p{L}\p{M}\p{N} .,'’&()_-]+$/u.test(text),
);

/** Names of streets and towns, numbers of houses: any script, and the signs that stand in addresses. */
export const addressValidator: QuiValidatorEntry = fieldRule('address', 'common.validators.address', (text) =>
  /^[\p{L}\p{M}\p{N} .,،:;'’"°#&()/+_-]+$/u.test(text),
);

/** Gold is sold in steps of ten grams. */
export const divisibleByTenGoldValidator = check('divisibleByTenGoldValidator', (text) => Number(text) % 10 === 0);

/** For the check box under terms and conditions: valid only while it is ticked. */
export const TermsValidator = QuiValidators.requiredTrue;

const EMAIL = /^(?=[^@]*[a-z])[a-z0-9]+(?:[._][a-z0-9]+)*@(?:[a-z0-9]+\.)+[a-z]{2,}$/i;
/** An e-mail address as the bank takes it; the field is required. */
export const emailRules: QuiValidatorEntry[] = [
  fieldRule('alphaNumericEmail', 'common.validators.invalid_email', (text) => EMAIL.test(text.trim())),
  { type: 'error', function: QuiValidators.required },
  { type: 'error', function: QuiValidators.trimmed },
];
