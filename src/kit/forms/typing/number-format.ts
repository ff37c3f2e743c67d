import { toLatinDigits } from '../models/characters';
import { groupThousands } from '../models/number-text';
import { QuiTextFormat } from './text-format';

/** More digits than this can't be kept exactly in a number. */
const exactDigits = 15;

export interface QuiNumberFormatOptions {
  decimals: number;
  hasThousandSeparator: boolean;
  /** While the customer types, "1,250" stays as it is; afterwards it reads "1,250.00". */
  isTyping: boolean;
}

/** How a number is typed and shown. */
export function numberFormat({ decimals, hasThousandSeparator, isTyping }: QuiNumberFormatOptions): QuiTextFormat {
  return {
    clean: (text) => {
      const [whole, ...fraction] = toLatinDigits(text)
        .replace(/[^0-9.]/g, '')
        .split('.');
      const kept = whole.replace(/^0+(?=\d)/, '').slice(0, exactDigits - decimals);
      return decimals && fraction.length ? `${kept || '0'}.${fraction.join('').slice(0, decimals)}` : kept;
    },
    show: (text) => {
      const [whole, fraction = ''] = text.split('.');
      const complete = isTyping || !text || !decimals ? text : `${whole}.${fraction.padEnd(decimals, '0')}`;
      return hasThousandSeparator ? groupThousands(complete) : complete;
    },
    separators: /,/g,
    read: (keys) => readTypedNumber(keys, decimals),
    refusal: (text) => {
      if (/[^0-9.]/.test(text)) return 'qui-component.form.error-onlyNumbers';
      const [whole, fraction = ''] = text.split('.');
      if (whole.replace(/^0+/, '').length > exactDigits - decimals) return 'qui-component.form.refused-length';
      if (!/[1-9]/.test(fraction.slice(decimals))) return undefined;
      return decimals ? 'qui-component.form.refused-decimals' : 'qui-component.form.refused-fraction';
    },
    paste: readWrittenNumber,
  };
}

/** The same format, but a minus in front stays, so that the field's rules refuse it in place of reading "-10" as 10. */
export function keepingMinus(format: QuiTextFormat): QuiTextFormat {
  const { clean, paste, refusal } = format;
  const signOf = (text: string) => (text.trimStart().startsWith('-') ? '-' : '');
  return {
    ...format,
    clean: (text) => signOf(text) + clean(text),
    refusal: (text) => refusal?.(text.replace(/^-/, '')),
    paste: (text) => signOf(text) + (paste?.(text) ?? text),
  };
}

/**
 * Typed keys as digits with a point. Some keypads have only a comma, so a comma is the decimal point until three digits
 * behind it show that it groups thousands. Where three decimals are taken, that needs a further mark or digit.
 */
function readTypedNumber(keys: string, decimals: number): string {
  const typed = toLatinDigits(keys).replace(/[٬\s]/g, '').replace(/٫/g, '.').replace(/،/g, ',');
  const [, whole = '', rest = typed] =
    /^([1-9]\d{0,2}(?:,\d{3,})+)(.*)$/.exec(typed) ?? /^([1-9]\d{0,2}(?:\.\d{3})+)(,.*)$/.exec(typed) ?? [];
  if (decimals >= 3 && /^\d+,\d{3}$/.test(typed)) return typed.replace(',', '.');
  return whole.replace(/[.,]/g, '') + rest.replace(/,/g, '.');
}

/** "1,250.50", "1.250,50", "12,5" and "١٬٢٥٠٫٥" as digits with a point. */
export function readWrittenNumber(text: string): string {
  const written = toLatinDigits(text)
    .replace(/٫/g, '.')
    .replace(/[^0-9.,]/g, '');
  const last = Math.max(written.lastIndexOf(','), written.lastIndexOf('.'));
  const mark = written[last];
  const isGroupMark =
    written.indexOf(mark) !== last || (mark === ',' && !written.includes('.') && written.length - last === 4);
  const digitsOnly = (part: string) => part.replace(/[.,]/g, '');
  return last < 0 || isGroupMark
    ? digitsOnly(written)
    : `${digitsOnly(written.slice(0, last))}.${written.slice(last + 1)}`;
}
