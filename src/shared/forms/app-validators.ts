import type { AbstractControl } from '@angular/forms';

import { QuiValidators } from '#kit/forms/models/qui-validators';
import type { QuiValidatorEntry, QuiValidatorFunction } from '#kit/forms/models/validation';

const rule = (name: string, passes: (text: string) => boolean, error: unknown = true): QuiValidatorFunction => ({
  name,
  // An empty field passes: only `required` minds it.
  validatorFn: ({ value }: AbstractControl) => (!value || passes(String(value)) ? null : { [name]: error }),
});

/** The message is a text or its key, which gets the prefix as `value`. */
export const startsWithValidator = (prefix: string, message: string): QuiValidatorEntry => ({
  type: 'error',
  customResourceKey: message,
  function: rule('startsWith', (text) => text.startsWith(prefix), prefix),
});

/** For names and numbers that are taken already. */
export const notInListValidator = (list: readonly string[], message: string): QuiValidatorEntry => ({
  type: 'error',
  customResourceKey: message,
  function: rule('notInList', (text) => !list.includes(text)),
});

/** Short names of beneficiaries, bills and mobile numbers: letters of any script, digits and a little between them. */
export const nicknameValidator: QuiValidatorEntry = {
  type: 'error',
  customResourceKey: 'common.validators.nickname',
  function: rule('nickname', (text) => /^[\p{L}\p{M}\p{N} .,'’&()_-]+$/u.test(text)),
};

/** Names of streets and towns, numbers of houses: any script, and the signs that stand in addresses. */
export const addressValidator: QuiValidatorEntry = {
  type: 'error',
  customResourceKey: 'common.validators.address',
  function: rule('address', (text) => /^[\p{L}\p{M}\p{N} .,،:;'’"°#&()/+_-]+$/u.test(text)),
};

/** Gold is sold in steps of ten grams. */
export const divisibleByTenGoldValidator = rule('divisibleByTenGoldValidator', (text) => Number(text) % 10 === 0);

/** For the check box under terms and conditions: valid only while it is ticked. */
export const TermsValidator = QuiValidators.requiredTrue;

const EMAIL = /^(?=[^@]*[a-z])[a-z0-9]+(?:[._][a-z0-9]+)*@(?:[a-z0-9]+\.)+[a-z]{2,}$/i;
/** An e-mail address as the bank takes it; the field is required. */
export const emailRules: QuiValidatorEntry[] = [
  {
    type: 'error',
    customResourceKey: 'common.validators.invalid_email',
    function: rule('alphaNumericEmail', (text) => EMAIL.test(text)),
  },
  { type: 'error', function: QuiValidators.required },
];
