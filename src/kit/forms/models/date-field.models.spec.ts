/*
 * Checks that date models convert what they are given into the field's own calendar, and that what
 * is read from them keeps up. Dates go in as Gregorian ones, and year, month and day are compared
 * as plain numbers.
 */
import { computed } from '@angular/core';

import { QuiDateRange, QuiDateStruct, QuiGregorianDate, QuiUmmalquraDate } from '#kit/dates/values/date';
import { QuiDateTime } from '#kit/dates/values/date-time';
import { QuiTime, QuiTimeStruct } from '#kit/dates/values/time';

import { QuiDateFieldModel, QuiDateRangeFieldModel } from './date-field.models';
import { QuiValidators } from './qui-validators';
import { QuiDateTimeFieldModel } from './time-field.models';

/**
 * Months count from 0: (2025, 2, 1) is 1 March 2025, and month 8 of an Umm al-Qura year is
 * Ramadan.
 */
const gregorian = (year: number, month: number, day: number) =>
  new QuiGregorianDate(null, new QuiDateStruct(year, month, day));
const fields = ({ year, month, day }: { year: number; month: number; day: number }) => [year, month, day];

describe('date field models', () => {
  it('keep the value in the field’s own calendar, the default one too', () => {
    const model = new QuiDateFieldModel({ calendarType: 'ummalqura', defaultValue: gregorian(2025, 2, 1) });
    expect(model.value).toBeInstanceOf(QuiUmmalquraDate);
    expect(fields(model.value!)).toEqual([1446, 8, 1]);
    expect(fields(model.gregorianDate!)).toEqual([2025, 2, 1]);
    model.value = undefined;
    expect([model.gregorianDate, model.ummalquraDate]).toEqual([undefined, undefined]);
  });

  it('show a range whose end a picker has changed in place', () => {
    const model = new QuiDateRangeFieldModel({ validators: [QuiValidators.required] });
    const end = computed(() => model.value?.to?.day);
    const range = new QuiDateRange(gregorian(2025, 2, 1), gregorian(2025, 2, 5));
    model.value = range;
    expect(end()).toBe(5);
    // Same object, new end. The conversion makes a new range of it, so the computed sees 9; a
    // signal given the same object again would tell nobody, and 5 would stay cached.
    range.to = gregorian(2025, 2, 9);
    model.value = range;
    expect(end()).toBe(9);
    // With neither a start nor an end the conversion gives undefined, which the required check
    // refuses.
    model.value = new QuiDateRange();
    expect(model.getValid()).toBe(false);
  });

  it('replace the parts of a date with its time', () => {
    const defaultValue = new QuiDateTime(null, {
      date: gregorian(2025, 2, 1),
      time: new QuiTime(new QuiTimeStruct(9, 0)),
    });
    const model = new QuiDateTimeFieldModel({ calendarType: 'ummalqura', defaultValue });
    model.time = new QuiTime(new QuiTimeStruct(10, 30));
    // Only the date part is replaced: 2 March becomes 2 Ramadan 1446, and the 10:30 set just
    // before stays.
    model.gregorianDate = gregorian(2025, 2, 2);
    expect([fields(model.value!.date), model.value!.time.hour]).toEqual([[1446, 8, 2], 10]);
  });
});
