/*
 * Builds the linked state behind the day, month and year wheels. Data runs one way, from the year
 * to the months on offer and from year and month to the days, and a selection that its list no
 * longer offers moves to the nearer end. The bounds and the start are brought into the wheels'
 * calendar first, because their fields are compared one by one.
 */
import { computed, Signal, signal } from '@angular/core';

import { limitDay } from '../calendar/available-day';
import { QuiCalendarNames } from '../calendar/calendar-names';
import { QuiCalendarType, QuiDate, QuiDateStruct, toCalendar } from '../values/date';
import { QuiDateService } from '../values/date.service';
import { QuiWheelItem } from './wheel.component';
import { haveSameValues, keepSelected, nearestItem, range, WheelValue } from './wheel-items';

/** The wheels for day, month and year. Each offers what the slower ones and the bounds leave. */
export interface DateWheels {
  years: readonly QuiWheelItem<number>[];
  months: Signal<readonly QuiWheelItem<number>[]>;
  days: Signal<readonly (QuiWheelItem<number> & { date: QuiDate })[]>;
  selectedYear: WheelValue<number>;
  selectedMonth: WheelValue<number>;
  selectedDay: WheelValue<number>;
  /** The day on which the wheels stand. */
  selectedDate: Signal<QuiDate | undefined>;
}

export interface DateWheelsOptions {
  dates: QuiDateService;
  names: QuiCalendarNames;
  calendarType: QuiCalendarType;
  /** The first and the last day on offer. */
  minDate: QuiDate;
  maxDate: QuiDate;
  /** The day on which the wheels stand at first, or else the nearest one on offer. */
  start: QuiDate;
  /** Whose labels name the months. */
  labels?: 'datepicker' | 'date-time-picker';
}

export function createDateWheels(options: DateWheelsOptions): DateWheels {
  const { dates, names, calendarType, labels } = options;
  const [min, max] = [options.minDate, options.maxDate].map((date) => toCalendar(date, calendarType));
  const start = toCalendar(limitDay(options.start, min, max), calendarType);
  const monthNames = names.getMonths(calendarType, 'short', labels);
  const isMonthOf = (date: QuiDate, year: number, month: number) => date.year === year && date.month === month;

  const years = range(min.year, max.year).map((value) => ({ value, description: String(value) }));
  const selectedYear: WheelValue<number> = signal(start.year);

  // January and December apply unless the year is that of a bound; with bounds in March and May of
  // one year the list is 2 to 4. Most labels of a new year would be the same, so equal values keep
  // the old list and the wheel is left alone.
  const months = computed(
    () => {
      const year = selectedYear();
      const [first, last] = [year === min.year ? min.month : 0, year === max.year ? max.month : 11];
      return range(first, last).map((value) => ({ value, description: monthNames[value] }));
    },
    { equal: haveSameValues },
  );
  // With November (10) selected, a year that ends in May offers 0 to 4 and the selection becomes
  // 4.
  const selectedMonth = keepSelected(months, start.month, nearestItem);

  // Unlike the months, this list has no `equal`: its items carry dates, which change with the
  // month even when the day numbers stay the same.
  const days = computed(() => {
    // A wheel may hold null or undefined, and the start then fills in, so that a real month can be
    // built.
    const [year, month] = [selectedYear() ?? start.year, selectedMonth() ?? start.month];
    const createDay = (day: number) => dates.createDate(calendarType, new QuiDateStruct(year, month, day));
    const first = isMonthOf(min, year, month) ? min.day : 1;
    const last = isMonthOf(max, year, month) ? max.day : createDay(1).getDaysInMonth();
    return range(first, last).map((value) => ({ value, description: String(value), date: createDay(value) }));
  });
  // Day 31 becomes 28 in February 2023. That is then the selection, so going on to March stays at
  // 28.
  const selectedDay = keepSelected(days, start.day, nearestItem);
  // Undefined while the selected number is not among the days, as with an empty list.
  const selectedDate = computed(() => days().find(({ value }) => value === selectedDay())?.date);

  return { years, months, days, selectedYear, selectedMonth, selectedDay, selectedDate };
}
