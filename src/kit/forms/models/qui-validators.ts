import { AbstractControl, ValidationErrors } from '@angular/forms';

import { characterSets, keepAllowed, onlyAllowedCharacters } from './characters';
import { groupThousands, toDecimalText } from './number-text';
import { QuiValidatorFunction } from './validation';

const isMissing = (value: unknown) => value === null || value === undefined || value === '' || value === false;

/** Blanks, marks for the direction of reading and the like cannot be seen. */
const canBeSeen = (text: string) => /[^\s\p{Cc}\p{Default_Ignorable_Code_Point}\u2800]/u.test(text);

/** A check of what was entered: an empty field passes, because only `required` minds it. */
function rule(
  name: string,
  params: readonly unknown[],
  passes: (text: string) => boolean,
  detail: (text: string) => unknown = () => true,
): QuiValidatorFunction {
  const validatorFn = ({ value }: AbstractControl): ValidationErrors | null =>
    isMissing(value) || passes(String(value)) ? null : { [name]: detail(String(value)) };
  return { name, params, validatorFn };
}

/** A limit as messages show it: "50,000", in both languages. */
const limitDetail = (limit: number) => (text: string) => ({
  limit,
  shownLimit: groupThousands(toDecimalText(limit)),
  actual: Number(text),
});

const lengthDetail = (requiredLength: number) => (text: string) => ({ requiredLength, actualLength: text.length });

/** More digits than this can't be kept exactly in a number. */
const exactDigits = 15;

/** An amount that still ends with its point is on its way to the decimals. */
function isAmount(text: string): boolean {
  return /^\d+(\.\d*)?$/.test(text) && text.replace('.', '').replace(/^0+/, '').length <= exactDigits;
}

/** ISO 13616: the letters count from 10, and the whole number leaves 1 when it is divided by 97. */
function isIban(text: string): boolean {
  const iban = keepAllowed(text, characterSets.iban);
  if (!/^[A-Z]{2}\d{2}[A-Z0-9]{11,30}$/.test(iban) || (iban.startsWith('SA') && iban.length !== 24)) {
    return false;
  }
  const digits = (iban.slice(4) + iban.slice(0, 4)).replace(/[A-Z]/g, (letter) => String(parseInt(letter, 36)));
  return Array.from(digits).reduce((rest, digit) => (rest * 10 + Number(digit)) % 97, 0) === 1;
}

function groupEquals(first: string, second: string): QuiValidatorFunction {
  const validatorFn = (group: AbstractControl) =>
    group.get(first)?.value === group.get(second)?.value ? null : { groupEquals: true };
  return { name: 'groupEquals', params: [first, second], validatorFn };
}

/** The kit's checks. A text field removes what a character check forbids while the customer types. */
export const QuiValidators = {
  required: {
    name: 'required',
    params: [],
    validatorFn: ({ value }) =>
      isMissing(value) || (Array.isArray(value) && !value.length) || (typeof value === 'string' && !canBeSeen(value))
        ? { required: true }
        : null,
  } as QuiValidatorFunction,
  requiredTrue: {
    name: 'requiredTrue',
    params: [],
    validatorFn: ({ value }) => (value === true ? null : { requiredTrue: true }),
  } as QuiValidatorFunction,

  /** Checks nothing: it takes the blanks around a text out of the value. Keyboards like to add one after a word. */
  trimmed: { name: 'trimmed', params: [], validatorFn: () => null } as QuiValidatorFunction,
  onlyNumbers: onlyAllowedCharacters('onlyNumbers'),
  mfa: onlyAllowedCharacters('mfa'),
  alphaNumeric: onlyAllowedCharacters('alphaNumeric'),
  noEmojis: onlyAllowedCharacters('noEmojis'),
  phoneNumber: rule('phoneNumber', [], (text) => /^\+?\d{7,15}$/.test(text)),
  iban: rule('iban', [], isIban),
  amount: rule('amount', [], isAmount),
  /** For a count or a sum in a text field: it is read as a number, so that "1.5" does not become 15. */
  wholeNumber: rule('wholeNumber', [], (text) => /^\d+$/.test(text)),

  // `search` starts anew each time; `test` would go on where an expression with the flag "g" had stopped.
  pattern: (expression: RegExp) => rule('pattern', [expression], (text) => text.search(expression) >= 0),
  minLength: (length: number) => rule('minLength', [length], (text) => text.length >= length, lengthDetail(length)),
  maxLength: (length: number) => rule('maxlength', [length], (text) => text.length <= length, lengthDetail(length)),
  minNumber: (limit: number) => rule('minNumber', [limit], (text) => Number(text) >= limit, limitDetail(limit)),
  maxNumber: (limit: number) => rule('maxNumber', [limit], (text) => Number(text) <= limit, limitDetail(limit)),
  greaterThan: (limit: number) => rule('greaterThan', [limit], (text) => Number(text) > limit, limitDetail(limit)),
  includeDigits: (count: number) =>
    rule(
      'includeDigits',
      [count],
      (text) => text.replace(/\D/g, '').length >= count,
      () => ({ count }),
    ),
  /** A check for `QuiFormModel.init`: its error stands under the second field. */
  groupEquals,
};
