import { QuiDate, QuiGregorianDate } from '#kit/dates/values/date';
import { writeShortDay } from '#shared/wording/bank-day';

/** When a standing order pays: from its first day to its last, so often. */
export interface Schedule {
  readonly transferDate: QuiDate;
  readonly lastTransferDate: QuiDate;
  /** The bank's code: "D", "W" or "M". */
  readonly frequency: string;
  /** The same in the bank's words. */
  readonly frequencyText?: string;
}

/** Friday and Saturday, with Sunday as 0. */
const DISABLED_WEEK_DAYS = [5, 6];
const DISABLED_MONTH_DAYS = [28, 29, 30];

/** Whether the bank starts or ends a standing order on this day. The Gregorian date decides, in either calendar. */
export function isDayEnabled(date: QuiDate): boolean {
  const day = new QuiGregorianDate(null, date);
  return !DISABLED_WEEK_DAYS.includes(day.getDate().getDay()) && !DISABLED_MONTH_DAYS.includes(day.day);
}

/** The first day after this one that the bank takes. */
export function enabledDayAfter(date: QuiDate): QuiDate {
  const day = new QuiGregorianDate(date.dateService, date);
  do day.addDays(1);
  while (!isDayEnabled(day));
  return day;
}

/** The schedule as a request names it: Gregorian dates without leading zeros. */
export function scheduleFields({ transferDate, lastTransferDate, frequency }: Schedule) {
  const write = (date: QuiDate) => writeShortDay(new QuiGregorianDate(null, date));
  return { startDate: write(transferDate), endDate: write(lastTransferDate), frequencyTransfer: frequency };
}
