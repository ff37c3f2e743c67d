import { CalendarDate, IslamicCivilCalendar, IslamicUmalquraCalendar } from '@internationalized/date';

/** A day by its numbers in one calendar; the month counts from 0. */
export interface CalendarDay {
  year: number;
  month: number;
  day: number;
}

/**
 * Numbers the days through, 0 being 1 January 1970. Both calendars give one day the same number,
 * so dates are compared and converted by it, without a clock or a time zone in between.
 */
export interface DayCalendar {
  /** A day beyond the month's end counts on into the next month. */
  toDayNumber(date: CalendarDay): number;
  fromDayNumber(dayNumber: number): CalendarDay;
  daysInMonth(year: number, month: number): number;
}

const dayInMs = 24 * 60 * 60 * 1000;

export const gregorianCalendar: DayCalendar = {
  toDayNumber({ year, month, day }) {
    return new Date(0).setUTCFullYear(year, month, day) / dayInMs;
  },
  fromDayNumber(dayNumber) {
    const date = new Date(dayNumber * dayInMs);
    return { year: date.getUTCFullYear(), month: date.getUTCMonth(), day: date.getUTCDate() };
  },
  daysInMonth(year, month) {
    return this.fromDayNumber(this.toDayNumber({ year, month: month + 1, day: 0 })).day;
  },
};

const ummalqura = new IslamicUmalquraCalendar();
const civilHijri = new IslamicCivilCalendar();
const julianDayOf1970 = 2440588;

/** The official tables cover the years 1300 to 1599; beyond them the civil Hijri rules go on. */
const hijriRules = (year: number) => (year >= 1300 && year < 1600 ? ummalqura : civilHijri);
const hijriMonth = (year: number, month: number) => new CalendarDate(hijriRules(year), year, month + 1, 1);

export const ummalquraCalendar: DayCalendar = {
  toDayNumber({ year, month, day }) {
    const first = hijriMonth(year + Math.floor(month / 12), ((month % 12) + 12) % 12);
    return first.calendar.toJulianDay(first) - julianDayOf1970 + day - 1;
  },
  fromDayNumber(dayNumber) {
    const julianDay = dayNumber + julianDayOf1970;
    const { year: civilYear } = civilHijri.fromJulianDay(julianDay);
    const { year, month, day } = hijriRules(civilYear).fromJulianDay(julianDay);
    return { year, month: month - 1, day };
  },
  daysInMonth(year, month) {
    const first = hijriMonth(year, month);
    return first.calendar.getDaysInMonth(first);
  },
};

/** The number of the Gregorian day that the device's clock shows at that moment. */
export function localDayNumber(moment: Date): number {
  return gregorianCalendar.toDayNumber({
    year: moment.getFullYear(),
    month: moment.getMonth(),
    day: moment.getDate(),
  });
}

/** Midnight in UTC of that day. */
export function utcMidnight(dayNumber: number): Date {
  return new Date(dayNumber * dayInMs);
}
