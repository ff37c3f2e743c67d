import { QuiCalendarType, QuiDate, QuiGregorianDate, QuiUmmalquraDate } from '#kit/dates/values/date';

/** The same day in the given calendar. */
export function toCalendar(date: QuiDate, type: QuiCalendarType): QuiDate {
  const Kind = type === 'ummalqura' ? QuiUmmalquraDate : QuiGregorianDate;
  return date instanceof Kind ? date : new Kind(date.dateService, date);
}
