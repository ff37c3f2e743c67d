import { dayOf } from '#stand-in/bank/dates';

const DAY = 86_400_000;
const hijri = new Intl.DateTimeFormat('en-u-ca-islamic-umalqura', {
  year: 'numeric',
  month: '2-digit',
  day: '2-digit',
});

/** Noon, so that a change of the clock moves no day. Reads 2026-03-05 and 2026-3-5. */
export function noonOf(day: string): Date {
  const [year = NaN, month = NaN, date] = day.split('-').map(Number);
  return new Date(year, month - 1, date, 12);
}

const fromToday = (days: number) => new Date(noonOf(dayOf(new Date())).getTime() + days * DAY);

/** The same day in the Umm al-Qura calendar: 1449-02-15. */
export function hijriFromToday(days: number): string {
  const parts = hijri.formatToParts(fromToday(days));
  return ['year', 'month', 'day'].map((name) => parts.find(({ type }) => type === name)?.value).join('-');
}

export const daysUntil = (day: string): number => Math.round((noonOf(day).getTime() - fromToday(0).getTime()) / DAY);

/** The 31st becomes the last day of a shorter month. */
export function monthsAfter(day: string, months: number): string {
  const date = noonOf(day);
  const lastDay = new Date(date.getFullYear(), date.getMonth() + months + 1, 0).getDate();
  return dayOf(new Date(date.getFullYear(), date.getMonth() + months, Math.min(date.getDate(), lastDay)));
}
