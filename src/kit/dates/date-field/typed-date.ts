import { toLatinDigits } from '#kit/forms/models/characters';
import { QuiTextFormat } from '#kit/forms/typing/text-format';

import { QuiCalendarType, QuiDate, QuiDateStruct } from '../values/date';
import { QuiDateService } from '../values/date.service';

/** Years farther away than this are typing errors. */
const yearsAround = 200;

/** Takes the eight digits of a day, a month and a year, and puts the separators between them while they are typed. */
export function createDateFormat(separator: string): QuiTextFormat {
  return {
    read: (text) => {
      const digits = toLatinDigits(text).replace(/\D/g, '');
      return digits.length > 8 ? { refusal: 'qui-component.datepicker.refused-long' } : { text: digits };
    },
    show: (digits) =>
      digits.replace(/^\d\d/, (day) => day + separator).replace(/^\d\d.\d\d/, (start) => start + separator),
    separators: /\D/g,
  };
}

/** "31122025" for the last day of 2025. */
export function toDigits(date: QuiDate | null | undefined): string {
  return date ? `${date.dayStr}${String(date.month + 1).padStart(2, '0')}${String(date.year).padStart(4, '0')}` : '';
}

/** The day that the digits name, whether it exists or not; none when month or year cannot be meant. */
export function parseDigits(digits: string, type: QuiCalendarType, dates: QuiDateService): QuiDate | undefined {
  const [day, month, year] = [digits.slice(0, 2), digits.slice(2, 4), digits.slice(4)].map(Number);
  const middle = type === 'ummalqura' ? 1441 : new Date().getFullYear();
  if (Math.abs(year - middle) > yearsAround || month < 1 || month > 12) return undefined;
  return dates.createDate(type, new QuiDateStruct(year, month - 1, day));
}
