import { QuiCalendarType, QuiDate, QuiDateStruct } from '../values/date';
import { QuiDateService } from '../values/date.service';

/** A month as it is drawn: weeks from Sunday to Saturday, with nothing where another month has its days. */
export interface CalendarMonth {
  year: number;
  /** Counts from 0. */
  month: number;
  weeks: (QuiDate | null)[][];
}

export function createMonth(dates: QuiDateService, type: QuiCalendarType, year: number, month: number): CalendarMonth {
  const createDay = (day: number) => dates.createDate(type, new QuiDateStruct(year, month, day));
  const first = createDay(1);
  const offset = getWeekday(first);
  const length = first.getDaysInMonth();
  const weeks = Array.from({ length: Math.ceil((offset + length) / 7) }, (_, week) =>
    Array.from({ length: 7 }, (_, column) => {
      const day = week * 7 + column - offset + 1;
      return day >= 1 && day <= length ? createDay(day) : null;
    }),
  );
  return { year, month, weeks };
}

/** 0 is Sunday. */
export function getWeekday({ dayNumber }: QuiDate): number {
  return (((dayNumber + 4) % 7) + 7) % 7;
}
