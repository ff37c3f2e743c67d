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
    typedAs: { ',': '.', '٫': '.' },
    paste: readWrittenNumber,
  };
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
