import { groupThousands } from '../models/number-text';
import { readNumber } from './read-number';
import { QuiReading, QuiTextFormat } from './text-format';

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
    read: (text) => readWithin(text, decimals),
    show: (text) => {
      const [whole, fraction = ''] = text.split('.');
      const complete = isTyping || !/\d/.test(text) || !decimals ? text : `${whole}.${fraction.padEnd(decimals, '0')}`;
      return hasThousandSeparator ? groupThousands(complete) : complete;
    },
    separators: /,/g,
    isNumber: true,
  };
}

function readWithin(text: string, decimals: number): QuiReading {
  if (!text) return { text };
  const number = readNumber(text);
  if (number === undefined) return { refusal: 'qui-component.form.refused-number' };
  const [whole, fraction = ''] = number.split('.');
  if (whole.length > exactDigits - decimals) return { refusal: 'qui-component.form.refused-length' };
  if (!decimals)
    return /^0{0,2}$/.test(fraction) ? { text: whole } : { refusal: 'qui-component.form.error-wholeNumber' };
  if (fraction.length > decimals) return { refusal: 'qui-component.form.refused-decimals' };
  // The point that was just typed waits for its decimals.
  return { text: fraction || !/\d[.,٫]$/.test(text) ? number : `${number}.` };
}
