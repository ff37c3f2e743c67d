/** What stands for a value that is no date. */
export const INVALID_DATE = 'Invalid date';

/** A date by its numbers; the month counts from 1. A Hijri date keeps its own numbers, nothing is converted. */
export interface DateNumbers {
  year: number;
  month: number;
  day: number;
  hours: number;
  minutes: number;
  seconds: number;
}

const MONTHS = 'January February March April May June July August September October November December'.split(' ');
const WEEKDAYS = 'Sunday Monday Tuesday Wednesday Thursday Friday Saturday'.split(' ');
const ISO = /^(\d{4})-?(\d\d)-?(\d\d)(?:[T ](\d\d):?(\d\d)(?::?(\d\d)(?:[.,]\d+)?)?(Z|[+-]\d\d(?::?\d\d)?)?)?$/i;

/**
 * Writes a date in a pattern such as "DD/MM/YYYY", with English names. The letters are YYYY or yyyy, YY, M, MM, MMM
 * (Mar), MMMM (March), D, DD, Do (5th), ddd (Fri), dddd (Friday), H, HH, h, hh, m, mm, s, ss, A (PM) and a (pm);
 * [text] in square brackets stays as it is.
 */
export function writeDate(date: DateNumbers | undefined, pattern: string): string {
  if (!date || !exists(date)) return INVALID_DATE;
  const { year, month, day, hours, minutes, seconds } = date;
  const monthName = MONTHS[month - 1];
  const weekday = WEEKDAYS[new Date(year, month - 1, day).getDay()];
  const written: Record<string, string | number> = {
    YYYY: String(year).padStart(4, '0'),
    YY: twoDigits(year % 100),
    M: month,
    MMM: monthName.slice(0, 3),
    MMMM: monthName,
    D: day,
    Do: `${day}${ordinalSuffix(day)}`,
    ddd: weekday.slice(0, 3),
    dddd: weekday,
    H: hours,
    h: hours % 12 || 12,
    m: minutes,
    s: seconds,
    A: hours < 12 ? 'AM' : 'PM',
    a: hours < 12 ? 'am' : 'pm',
  };
  const letters = /\[(.*?)\]|yyyy|YYYY|YY|M{1,4}|Do|DD?|d{3,4}|HH?|hh?|mm?|ss?|A|a/g;
  return pattern.replace(letters, (found: string, literal?: string) =>
    String(literal ?? written[found.replace('yyyy', 'YYYY')] ?? twoDigits(written[found[0]])),
  );
}

/** Reads an ISO text, or a moment as the device's clock shows it. */
export function readDate(value: string | Date): DateNumbers | undefined {
  if (value instanceof Date) return Number.isNaN(value.getTime()) ? undefined : clockNumbers(value);
  const [text, year, month, day, hours = 0, minutes = 0, seconds = 0, zone] = ISO.exec(value.trim()) ?? [];
  if (!text) return undefined;
  if (zone) return readDate(new Date(text));
  return { year: +year, month: +month, day: +day, hours: +hours, minutes: +minutes, seconds: +seconds };
}

/** Reads a text written in a pattern of the letters Y, M, D, H, m and s. Any signs may stand between the numbers. */
export function readDateIn(text: string, pattern: string): DateNumbers | undefined {
  const fields: Record<string, keyof DateNumbers> = {
    Y: 'year',
    y: 'year',
    M: 'month',
    D: 'day',
    H: 'hours',
    m: 'minutes',
    s: 'seconds',
  };
  const found: (keyof DateNumbers)[] = [];
  const source = pattern.replace(/yyyy|YYYY|YY|M{1,4}|Do|DD?|HH?|mm?|ss?|\W+/g, (part) => {
    if (!(part[0] in fields)) return '\\W+';
    found.push(fields[part[0]]);
    if (part.startsWith('MMM')) return '([a-z]+)';
    if (part === 'Do') return '(\\d+)[a-z]+';
    return part.length === 4 ? '(\\d{4})' : '(\\d{1,2})';
  });
  const values = new RegExp(`^${source}`, 'i').exec(text.trim())?.slice(1);
  if (!values) return undefined;
  const date = { year: new Date().getFullYear(), month: 1, day: 1, hours: 0, minutes: 0, seconds: 0 };
  values.forEach((value, index) => (date[found[index]] = /\d/.test(value) ? Number(value) : monthNumber(value)));
  if (date.year < 100) date.year += date.year > 68 ? 1900 : 2000;
  return date;
}

function clockNumbers(date: Date): DateNumbers {
  return {
    year: date.getFullYear(),
    month: date.getMonth() + 1,
    day: date.getDate(),
    hours: date.getHours(),
    minutes: date.getMinutes(),
    seconds: date.getSeconds(),
  };
}

function exists({ year, month, day, hours, minutes, seconds }: DateNumbers): boolean {
  // Years this small are Hijri: any of their months may have 30 days.
  const lastDay = year < 1700 ? 30 : new Date(year, month, 0).getDate();
  const isDay = month >= 1 && month <= 12 && day >= 1 && day <= lastDay;
  return isDay && hours < 24 && minutes < 60 && seconds < 60;
}

/** The number of a month by its name or the beginning of it; 0 for any other word. */
function monthNumber(name: string): number {
  return MONTHS.findIndex((month) => name.length > 2 && month.toLowerCase().startsWith(name.toLowerCase())) + 1;
}

function ordinalSuffix(day: number): string {
  const isTeen = day > 10 && day < 14;
  return (!isTeen && { 1: 'st', 2: 'nd', 3: 'rd' }[day % 10]) || 'th';
}

function twoDigits(value: string | number): string {
  return String(value).padStart(2, '0');
}
