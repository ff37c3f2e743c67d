/*
 * Covers times of day on their own and then joined to a date. The clock stands at 9:30 in the
 * first group, so that times made from now have a known text. The second group sets its own clock
 * and takes both services from the injector, since a date with a time writes itself through them.
 */
import { TestBed } from '@angular/core/testing';

import { QuiDateStruct } from './date';
import { QuiDateService } from './date.service';
import { QuiDateTimeService } from './date-time.service';
import { QuiRelativeTime, QuiTime, QuiTimeStruct } from './time';

const time = (hour: number, minutes: number) => new QuiTime(new QuiTimeStruct(hour, minutes));

describe('times of day', () => {
  beforeEach(() => vi.useFakeTimers({ now: new Date(2024, 4, 1, 9, 30) }));
  afterEach(() => vi.useRealTimers());

  // The hours to carry are rounded down before the minutes wrap: 0:05 minus 10 gives -5 minutes,
  // so -1 hour and minute 55, and hour -1 wraps to 23.
  it.each([
    ['23:50 plus 15 minutes', time(23, 50), 'addMinutes', 15, '0:05'],
    ['0:05 minus 10 minutes', time(0, 5), 'addMinutes', -10, '23:55'],
    ['10:30 plus 150 minutes', time(10, 30), 'addMinutes', 150, '13:00'],
    ['0:30 minus an hour', time(0, 30), 'addHours', -1, '23:30'],
  ] as const)('%s', (_case, value, move, count, expected) => {
    value[move](count);
    expect(value.toString()).toBe(expected);
  });

  // A plain record counts as exact once one of its fields is not 0, so hour 0 with minute 5 is
  // kept while two zeros mean now. Instances of the classes are exact even at midnight. The
  // distance runs 9:30, 10:30, 11:15.
  it.each([
    ['nothing', undefined, '9:30'],
    ['a plain record of zeros', { hour: 0, minutes: 0 }, '9:30'],
    ['a plain record', { hour: 0, minutes: 5 }, '0:05'],
    ['midnight by its fields', new QuiTimeStruct(0, 0), '0:00'],
    ['another midnight', time(0, 0), '0:00'],
    ['a distance from now', new QuiRelativeTime(1, 45), '11:15'],
  ])('is made from %s', (_case, source, expected) => {
    expect(new QuiTime(source).toString()).toBe(expected);
  });

  it('is written for people with two digits, sent without', () => {
    expect([time(9, 5).toString('PM'), time(9, 5).toJSON(), time(25, 0).toString()]).toEqual(['9:05 PM', '9:5', '']);
  });

  // The constructor takes -1 as it is. Adding 20 to minute 50 carries an hour, and only that step
  // meets the negative hour, logs it and leaves the field undefined, which makes the time invalid.
  it('loses a negative hour with a word in the log', () => {
    const error = vi.spyOn(console, 'error').mockImplementation(() => undefined);
    const value = time(-1, 50);
    value.addMinutes(20);
    expect(error).toHaveBeenCalledWith('base hour can not be negative');
    expect([value.hour, value.toString()]).toEqual([undefined, '']);
  });
});

describe('dates with a time', () => {
  it('lies on its day at its time, in both calendars', () => {
    vi.useFakeTimers({ now: new Date(2025, 2, 1, 9, 30) });
    const service = TestBed.inject(QuiDateTimeService);
    const ramadan = TestBed.inject(QuiDateService).createUmmalquraDate(new QuiDateStruct(1446, 8, 1));
    expect(service.createQuiDateTime().getDate()).toEqual(new Date(2025, 2, 1, 9, 30));
    const value = service.createQuiDateTime(ramadan, time(14, 5));
    expect(value.getDate()).toEqual(new Date(2025, 2, 1, 14, 5));
    expect([`${value}`, value.toJSON()]).toEqual(['01/09/1446 14:05', new Date(2025, 2, 1, 14, 5).toISOString()]);
    // The value holds this very date object, so the change reaches it. Ramadan 1446 has 29 days,
    // and an invalid date takes the text of the whole value with it, valid time or not.
    value.date.day = 30;
    expect([`${value}`, value.toJSON()]).toEqual(['', null]);
    vi.useRealTimers();
  });
});
