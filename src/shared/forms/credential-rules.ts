import { QuiValidators } from '#kit/forms/models/qui-validators';
import { type QuiValidatorEntry, toValidatorEntries } from '#kit/forms/models/validation';

import { check, fieldRule, listed } from './field-rule';

/**
 * What the bank takes as user name, password, card and id. The login and every form that makes new credentials read it
 * here, so that nobody can choose what the login refuses.
 */
const username = { least: 6, most: 20, characters: /^[A-Za-z0-9_]+$/ };
const password = { least: 6, most: 8, characters: /^[A-Za-z0-9]+$/ };

const asked = (customResourceKey: string): QuiValidatorEntry => ({
  type: 'error',
  function: QuiValidators.required,
  customResourceKey,
});

/** While the customer types; `usernameRules` once the field is left. */
export const typedUsernameRules = toValidatorEntries([
  QuiValidators.minLength(username.least),
  QuiValidators.maxLength(username.most),
]);
export const usernameRules = [asked('common.validators.username_missing'), ...typedUsernameRules];

/** While the customer types; `passwordRules` once the field is left. */
export const typedPasswordRules = toValidatorEntries([
  QuiValidators.minLength(password.least),
  QuiValidators.maxLength(password.most),
  QuiValidators.includeDigits(1),
  check('alphaNumeric', (text) => password.characters.test(text)),
]);
export const passwordRules = [asked('common.validators.password_missing'), ...typedPasswordRules];

export const newUsernameRules = [
  ...toValidatorEntries([QuiValidators.required]),
  listed('minLength', 'common.validators.min_length', (text) => text.length >= username.least),
  ...toValidatorEntries([QuiValidators.maxLength(username.most)]),
  listed('alphaNumeric', 'common.validators.username_numbers_english_characters', (text) =>
    username.characters.test(text),
  ),
];

export const newPasswordRules = [
  ...toValidatorEntries([QuiValidators.required]),
  listed('minLength', 'common.validators.min_length', (text) => text.length >= password.least),
  listed('maxLength', 'common.validators.max_length', (text) => text !== '' && text.length <= password.most),
  listed('includeCharacters', 'common.validators.english_alphabetic', (text) => /[A-Za-z]/.test(text)),
  listed('includeNumbers', 'common.validators.numeric_character', (text) => /[0-9]/.test(text)),
  listed('alphaNumeric', 'common.validators.special_characters', (text) => password.characters.test(text)),
];

/** For `init` of a form with the fields `first` and `second`. */
export const samePasswordRule = (first = 'password', second = 'confirmPassword'): QuiValidatorEntry => ({
  type: 'error',
  customResourceKey: 'qui-component.form.error-passwords_doesnt_match',
  function: QuiValidators.groupEquals(first, second),
});

/** The digits of a card or an id end with one that follows from the others: it catches most typing mistakes. */
function hasRightCheckDigit(digits: string): boolean {
  const values = [...digits].reverse().map((digit, place) => Number(digit) * (place % 2 ? 2 : 1));
  return values.reduce((sum, value) => sum + (value > 9 ? value - 9 : value), 0) % 10 === 0;
}

/** A debit or credit card of the bank, typed with or without blanks. */
export const creditDebitCard: QuiValidatorEntry[] = [
  fieldRule('cardNumber', 'common.validators.card_number', (text) => {
    const digits = text.replaceAll(' ', '');
    return /^\d{16}$/.test(digits) && hasRightCheckDigit(digits);
  }),
];

export const PIN_LENGTH = 4;

export const cardPinRules = toValidatorEntries([
  QuiValidators.required,
  QuiValidators.minLength(PIN_LENGTH),
  QuiValidators.maxLength(PIN_LENGTH),
  QuiValidators.onlyNumbers,
]);

export const newPinRules = [
  ...toValidatorEntries([QuiValidators.required, QuiValidators.maxLength(PIN_LENGTH)]),
  listed(
    'invalidPinLength',
    'public.onboarding.phoneBankingPin.form.invalidPinLength',
    (pin) => pin.length === PIN_LENGTH,
  ),
  listed('invalidPinFormat', 'public.onboarding.phoneBankingPin.form.invalidPinFormat', (pin) => /^[0-9]+$/.test(pin)),
];

/** The national id of a citizen begins with 1, the residence permit of everybody else with 2. */
export const nationalIdRules: QuiValidatorEntry[] = [
  ...toValidatorEntries([QuiValidators.required, QuiValidators.maxLength(10), QuiValidators.onlyNumbers]),
  fieldRule(
    'nationalId',
    'common.validators.national_id',
    (text) => /^[12]\d{9}$/.test(text) && hasRightCheckDigit(text),
  ),
];
