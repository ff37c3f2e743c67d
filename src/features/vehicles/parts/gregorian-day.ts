import { type QuiDate, toCalendar } from '#kit/dates/values/date';
import { writeBankDay } from '#shared/wording/bank-day';

/** For days that the bank takes as Gregorian, in whichever calendar the customer has picked them. */
export const writeGregorianDay = (date: QuiDate | null | undefined): string =>
  writeBankDay(date && toCalendar(date, 'gregorian'));
