import { readDate } from '#core/ui/date-text';
import { QuiDateStruct, QuiGregorianDate } from '#kit/dates/values/date';
import { QuiDateService } from '#kit/dates/values/date.service';

/** The day that a date text of the bank names. */
export function dayFrom(text: string | undefined, dates: QuiDateService): QuiGregorianDate | undefined {
  const date = readDate(text ?? '');
  return date && dates.createGregorianDate(new QuiDateStruct(date.year, date.month - 1, date.day));
}
