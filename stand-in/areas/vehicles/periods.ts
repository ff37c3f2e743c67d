/*
 * Reads dates of the Hijri and Gregorian calendars and prices periods by the month. Everything is
 * reduced to days from today, which makes dates of both calendars comparable. quoteFor relies on
 * daysAhead to refuse impossible dates before it counts months.
 */
import { dayOf } from '#stand-in/bank/dates';
import { refuse } from '#stand-in/bank/errors';
import { money } from '#stand-in/bank/money';

import { daysUntil, hijriFromToday, noonOf } from '../leases/days.ts';

const VAT = 0.15;
const DAYS_IN_A_LUNAR_MONTH = 29.53;

const numbersOf = (day: string) => day.split('-').map(Number) as [year: number, month: number, day: number];
const monthsBetween = (from: string, to: string) =>
  (numbersOf(to)[0] - numbersOf(from)[0]) * 12 + numbersOf(to)[1] - numbersOf(from)[1];

/**
 * The year alone decides: 1447 is Hijri, 2025 isn't. Text without a number gives NaN and counts as
 * not Hijri.
 */
export const isHijri = (day: unknown): boolean => numbersOf(String(day))[0] < 1900;

function daysUntilHijri(day: string): number | undefined {
  const today = hijriFromToday(0);
  // An estimate from average month lengths. From 1447-01-10 to 1447-03-05, two months give 59
  // days, plus 5 minus 10 makes 54.
  const about = Math.round(monthsBetween(today, day) * DAYS_IN_A_LUNAR_MONTH) + numbersOf(day)[2] - numbersOf(today)[2];
  // Tries the estimate and up to three days either side, nearest first. A day that doesn't exist
  // matches none and gives undefined.
  return [0, -1, 1, -2, 2, -3, 3].map((off) => about + off).find((days) => hijriFromToday(days) === day);
}

/** How far away a day of either calendar is. Refuses one that does not exist. */
export function daysAhead(text: unknown): number {
  const day = String(text);
  let days: number | undefined;
  if (/^\d{4}-\d\d-\d\d$/.test(day)) {
    if (isHijri(day)) days = daysUntilHijri(day);
    else if (dayOf(noonOf(day)) === day) days = daysUntil(day);
  }
  return (
    days ??
    refuse('DATE', [
      "One of the dates isn't valid. Check them and try again.",
      'أحد التواريخ غير صحيح. تحقق منها وحاول مرة أخرى.',
    ])
  );
}

/** The price for each month begun. Both days are in the calendar that the service counts in. */
export function quoteFor(monthlyFee: number, calendar: 'hijri' | 'gregorian', first: unknown, last: unknown) {
  const [from, to] = [String(first), String(last)];
  const isInCalendar = [from, to].every((day) => isHijri(day) === (calendar === 'hijri'));
  if (daysAhead(from) < 0 || daysAhead(to) < daysAhead(from) || !isInCalendar) {
    refuse('PERIOD', ['Choose a period from today on.', 'اختر مدة تبدأ من اليوم أو بعده.']);
  }
  // From the 15th to the 15th two months later counts 2, to the 16th counts 3. The minimum of 1
  // covers a period of a single day.
  const months = Math.max(1, monthsBetween(from, to) + (numbersOf(to)[2] > numbersOf(from)[2] ? 1 : 0));
  const fee = months * monthlyFee;
  return { fee: money(fee), vat: money(fee * VAT), total: money(fee * (1 + VAT)), period: String(months) };
}
