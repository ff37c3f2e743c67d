import { QuiDate, QuiGregorianDate, QuiUmmalquraDate } from '../values/date';

/** What a date field says about the days that it takes. The bounds may be in either calendar. */
export interface DayLimits {
  minDate?: QuiDate | null;
  maxDate?: QuiDate | null;
  allowGregorianDate?: (date: QuiGregorianDate) => boolean;
  allowUmmalquraDate?: (date: QuiUmmalquraDate) => boolean;
}

/** Whether the day exists, lies within the bounds, which count in, and is not refused by its calendar's filter. */
export function isAvailableDay(day: QuiDate | null | undefined, limits: DayLimits): boolean {
  if (!day?.getValid()) return false;
  const { minDate, maxDate } = limits;
  if (minDate && day.dayNumber < minDate.dayNumber) return false;
  if (maxDate && day.dayNumber > maxDate.dayNumber) return false;
  return day instanceof QuiUmmalquraDate
    ? (limits.allowUmmalquraDate?.(day) ?? true)
    : (limits.allowGregorianDate?.(day as QuiGregorianDate) ?? true);
}

/** The date itself, or the bound that it lies beyond. */
export function limitDay(date: QuiDate, min: QuiDate, max: QuiDate): QuiDate {
  if (date.dayNumber < min.dayNumber) return min;
  return date.dayNumber > max.dayNumber ? max : date;
}
