import { QuiValidatorFunction } from './validation';

export type QuiInputType = 'default' | 'mFA' | 'onlyNumber' | 'phoneNumber' | 'alphaNumeric';

/** What one kind of entry allows: the checks, the typing filters and the keyboards all read it here. */
export interface CharacterSet {
  forbidden: RegExp;
  /** What happens to a typed text before the forbidden characters go. */
  convert?: (text: string) => string;
  inputType?: QuiInputType;
  keyboard?: 'decimal' | 'tel';
  /** Digits are read from left to right, also on an Arabic page. */
  isDigits?: boolean;
  /** What a copied number may have between its digits, when that is more than blanks and hyphens. */
  gaps?: RegExp;
  /** The key of the message when there is something else. */
  refusal?: string;
}

/** Marks for the direction of reading can't be seen. A new line begins another number. */
export const numberGaps = /[\p{Zs}\p{Cf}\u2010\u2011-]/gu;
/** "+966 (50) 123-4567", "050.123.4567", also with the dashes that a word processor makes of hyphens. */
export const phoneGaps = /[\p{Zs}\p{Cf}\p{Pd}\u2212().]/gu;

const emoji =
  /(?:\p{Emoji_Presentation}|\p{Extended_Pictographic}\uFE0F|[0-9#*]\uFE0F?\u20E3)(?:\u200D\p{Extended_Pictographic}?|\p{Emoji_Modifier}|[\uFE0F\u{E0020}-\u{E007F}])*/gu;

export type CharacterRule = 'mfa' | 'phoneNumber' | 'onlyNumbers' | 'alphaNumeric' | 'iban' | 'noEmojis';

/** Arabic and Persian keyboards type digits of their own; the bank knows 0 to 9 only. */
export function toLatinDigits(text: string): string {
  return text.replace(/[\u0660-\u0669\u06F0-\u06F9]/g, (digit) => String(digit.charCodeAt(0) & 15));
}

/** The plus of a country code counts, whatever stands before it. */
const fromPlus = (text: string) => toLatinDigits(text).replace(/^[^0-9+]+/, '');

/** "IBAN: SA44 2000…", as it stands in a message. No country is called IB. */
const withoutItsName = (iban: string) =>
  toLatinDigits(iban)
    .toUpperCase()
    .replace(/^[^A-Z0-9]*IBAN(?=[^A-Z0-9]*[A-Z]{2})/, '');

const digits = { convert: toLatinDigits, isDigits: true };

/** In the order in which they decide a field's input type. */
export const characterSets: Record<CharacterRule, CharacterSet> = {
  mfa: { ...digits, forbidden: /[^0-9]/g, inputType: 'mFA', keyboard: 'decimal' },
  phoneNumber: {
    ...digits,
    convert: fromPlus,
    forbidden: /(?!^\+)[^0-9]/g,
    inputType: 'phoneNumber',
    keyboard: 'tel',
    gaps: phoneGaps,
  },
  onlyNumbers: { ...digits, forbidden: /[^0-9]/g, inputType: 'onlyNumber', keyboard: 'decimal' },
  // Names and addresses pass this check too, so the blank between two words stays.
  alphaNumeric: {
    forbidden: /[^\p{L}\p{M}0-9 ]/gu,
    convert: toLatinDigits,
    inputType: 'alphaNumeric',
    refusal: 'qui-component.form.error-alphaNumeric',
  },
  iban: {
    forbidden: /[^A-Z0-9]/g,
    convert: withoutItsName,
    isDigits: true,
    gaps: /[\s\p{Cf}\u2010\u2011-]/gu, // its check digits would give two of them away
    refusal: 'qui-component.form.error-iban',
  },
  noEmojis: { forbidden: emoji, refusal: 'qui-component.form.error-noEmojis' },
};

export const removeForbidden = (text: string, { forbidden }: CharacterSet): string => text.replace(forbidden, '');

export const keepAllowed = (text: string, set: CharacterSet): string =>
  removeForbidden(set.convert?.(text) ?? text, set);

/** The check that a text holds nothing that its character set forbids. */
export function onlyAllowedCharacters(name: CharacterRule): QuiValidatorFunction {
  const passes = (value: unknown) => !value || removeForbidden(String(value), characterSets[name]) === String(value);
  return { name, params: [], validatorFn: ({ value }) => (passes(value) ? null : { [name]: true }) };
}
