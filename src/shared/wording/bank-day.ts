import { type QuiDate, QuiDateStruct, QuiGregorianDate, QuiUmmalquraDate } from '#kit/dates/values/date';
import type { QuiDateService } from '#kit/dates/values/date.service';

/** The bank writes both calendars alike; only the year tells them apart. */
const FIRST_GREGORIAN_YEAR = 1900;

/** The day of "2027-03-05" or "1449-02-15", in its own calendar. A date for a field needs the service. */
export function readBankDay(text: string | undefined, dates?: QuiDateService): QuiDate | undefined {
  const written = /^(\d{4})-(\d\d?)-(\d\d?)/.exec(text ?? '');
  if (!written) return undefined;
  const fields = new QuiDateStruct(Number(written[1]), Number(written[2]) - 1, Number(written[3]));
  const day = new (fields.year < FIRST_GREGORIAN_YEAR ? QuiUmmalquraDate : QuiGregorianDate)(dates, fields);
  return day.getValid() ? day : undefined;
}

/** "1449-02-15": the day keeps the numbers of its own calendar. */
export function writeBankDay(date: QuiDate | null | undefined): string {
  return date ? `${date.year}-${String(date.month + 1).padStart(2, '0')}-${date.dayStr}` : '';
}

/** Below 0 for a day that has passed, and NaN without a day. */
export const daysFromToday = (date: QuiDate | undefined): number =>
  date ? date.dayNumber - new QuiGregorianDate().dayNumber : NaN;
