import { toLatinDigits } from '../models/characters';

/** What says only what a number counts: currencies by their codes, signs and names, and grams of gold. */
const unit = `(?:${[
  ...Intl.supportedValuesOf('currency'),
  'GGM',
  '[\\p{Sc}\u20c1]',
  '[Ss]\\.?[Aa]?\\.?[Rr]',
  '[Rr]iyals?',
  'ر\\.?\\s?س',
  '(?:ال)?ريال\\p{L}*',
  'g',
  '(?:غرام|جم)',
].join('|')})\\.?`;

const unitBefore = new RegExp(`(^|[^\\p{L}\\p{M}])${unit}\\s*$`, 'u');
/** Nothing but the end of a sentence, or a unit. A word could be "thousand" or "halalas". */
const endOfNumber = new RegExp(`^\\s*(?:[\\s.,;:!?؟؛"”»]*$|${unit}(?![\\p{L}\\p{M}])(?!\\s*[\\p{Pd}−]))`, 'u');
/** A minus, a bracket, or something that stands right at the number and is no unit. */
const changesNumber = /[\p{Pd}−(/*×^]\s*$|[\p{L}\p{M}\p{N}]$/u;

/**
 * The one number of a text, as digits with a point: "1250.5" for "SAR 1,250.50", "1.250,50" and "١٬٢٥٠٫٥ ر.س". None for a
 * text that holds no number, several, or one that could mean something else.
 */
export function readNumber(text: string): string | undefined {
  const plain = toLatinDigits(text)
    .replace(/\p{Cf}/gu, '') // marks for the direction of reading
    .replace(/٫/g, '.')
    .replace(/[٬،]/g, ',')
    .replace(/^(?<start>\D*\s)?(?=[.,]\d)/, '$<start>0'); // ".5" is "0.5"
  const [, before, number, after] = /^(\D*)(\d+(?:[.,]\d+)*)(\D*)$/.exec(plain) ?? [];
  if (number === undefined || changesNumber.test(before.replace(unitBefore, '$1 ')) || !endOfNumber.test(after)) {
    return undefined;
  }
  return readMarks(number)?.replace(/^0+(?=\d)/, '');
}

/** Which mark groups thousands and which one starts the decimals. A lone comma before three digits groups them. */
function readMarks(number: string): string | undefined {
  if (/^[1-9]\d{0,2}(,\d{3})+(\.\d+)?$/.test(number)) return number.replace(/,/g, '');
  if (/^[1-9]\d{0,2}(\.\d{3})+(\.\d{3}|,\d+)$/.test(number)) return number.replace(/\./g, '').replace(',', '.');
  return /^\d+([.,]\d+)?$/.test(number) ? number.replace(',', '.') : undefined;
}
