import { phoneGaps, toLatinDigits } from '#kit/forms/models/characters';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import type { QuiValidatorEntry } from '#kit/forms/models/validation';
import { cleanedBy, type QuiTextFormat } from '#kit/forms/typing/text-format';

import { fieldRule } from './field-rule';

export const COUNTRY_CODE = '966';

/** "512345678" for a Saudi number, however it is written: "051…", "+966 51…", "0096651…", with blanks or Arabic digits. */
export const toLocalMobile = (number = ''): string =>
  toLatinDigits(number)
    .replace(/\D/g, '')
    .replace(new RegExp(`^0*(${COUNTRY_CODE})?0*`), '');

/** "966512345678", as the bank's lists have it. */
export const toFullMobile = (number = ''): string => toLocalMobile(number).replace(/^(?=.)/, COUNTRY_CODE);

/** A number that is too long stays whole: cut to its length, it would be somebody else's. */
export const mobileFormat = (clean: (text: string) => string): QuiTextFormat => ({
  read: cleanedBy(clean, { gaps: phoneGaps }),
  show: (number) =>
    number
      .replace(new RegExp(`^${COUNTRY_CODE}`), '')
      .replace(/^(..)(.{1,3})/, '$1 $2 ')
      .trim(),
  separators: / /g,
});

const isLocalMobile = (number: string): boolean => /^5\d{8}$/.test(number);
export const isFullMobile = (number: string): boolean => /^9665\d{8}$/.test(number);

const mobileRules = (isMobile: (number: string) => boolean): QuiValidatorEntry[] => [
  { type: 'error', function: QuiValidators.onlyNumbers },
  fieldRule('mobileNumber', 'common.validators.mobileNumber', isMobile),
];

/** For a field that keeps "512345678". */
export const localMobileRules = mobileRules(isLocalMobile);
/** For a field that keeps "966512345678". */
export const fullMobileRules = mobileRules(isFullMobile);
