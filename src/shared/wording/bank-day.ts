import { readDate, writeDate } from '#core/ui/date-text';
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

/** For days that the bank takes as Gregorian, in whichever calendar the customer has picked them. */
export const writeGregorianDay = (date: QuiDate | null | undefined): string =>
  writeBankDay(date && new QuiGregorianDate(null, date));

/** "2026-3-5": searches and standing orders take a day without leading zeros. */
export const writeShortDay = ({ year, month, day }: QuiDate): string => `${year}-${month + 1}-${day}`;

/** "2026-03-05": the day of a moment, by the phone's clock. */
export const writeLocalDay = (moment: Date): string => writeDate(readDate(moment), 'YYYY-MM-DD');

/** Below 0 for a day that has passed, and NaN without a day. */
export const daysFromToday = (date: QuiDate | undefined): number =>
  date ? date.dayNumber - new QuiGregorianDate().dayNumber : NaN;
