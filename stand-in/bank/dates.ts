/** A day as the bank writes it: 2026-03-05. */
export const dayOf = (time: Date): string =>
  [time.getFullYear(), time.getMonth() + 1, time.getDate()].map((part) => String(part).padStart(2, '0')).join('-');

/** The day so many days from today; below 0 it has passed. */
export function dayFromToday(days: number): string {
  const today = new Date();
  return dayOf(new Date(today.getFullYear(), today.getMonth(), today.getDate() + days));
}
