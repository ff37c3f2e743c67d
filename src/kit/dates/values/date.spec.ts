/*
 * Pins down how dates of both calendars are written, moved, converted and configured. Dates built
 * by the helpers below carry no service, so their text comes from handing them to the injected
 * one, while dates made by the service can write themselves. Months count from 0 in the fields and
 * from 1 in the expected texts. Cases that start from today set a fake clock, and the real one
 * returns after each test.
 */
import { TestBed } from '@angular/core/testing';

import { QuiDate, QuiDateStruct, QuiGregorianDate, QuiRelativeDate, QuiUmmalquraDate } from './date';
import { QUI_DATE_CONFIG, QuiDateService } from './date.service';

const fields = ({ year, month, day }: QuiDate) => [year, month, day];
const gregorian = (year: number, month: number, day: number) =>
  new QuiGregorianDate(null, new QuiDateStruct(year, month, day));
const ummalqura = (year: number, month: number, day: number) =>
  new QuiUmmalquraDate(null, new QuiDateStruct(year, month, day));

describe('dates of both calendars', () => {
  let dates: QuiDateService;
  beforeEach(() => (dates = TestBed.inject(QuiDateService)));
  afterEach(() => vi.useRealTimers());

  // The rows are built before `beforeEach` has set `dates`, hence dates without a service. Dates
  // that do not exist keep their fields: month 13 is index 12 and fails `month < 12`, and Ramadan
  // 1446 (index 8) ends on day 29.
  it.each([
    ['a Gregorian date', gregorian(2025, 2, 1), '01/03/2025', '2025-03-01'],
    ['an Umm al-Qura date', ummalqura(1446, 8, 1), '01/09/1446', '1446-09-01'],
    ['30 February', gregorian(2024, 1, 30), '', null],
    ['day 30 of a month with 29', ummalqura(1446, 8, 30), '', null],
    ['month 13', gregorian(2024, 12, 1), '', null],
    ['year 0', gregorian(0, 0, 1), '', null],
  ])('writes %s as it is, or not at all', (_case, date, text, json) => {
    expect([dates.toString(date), dates.toJSON(date)]).toEqual([text, json]);
  });

  it('counts a day that does not exist on into the next month', () => {
    expect(gregorian(2024, 1, 30).getDate()).toEqual(new Date(2024, 2, 1));
  });

  // Moves change the date in place, so each row needs a date of its own. 31 January 2024 plus a
  // month is first 31 February, which counts on past day 29 to 2 March; in 2023, with 28 days, it
  // becomes 3 March.
  it.each([
    ['31 January plus a month', gregorian(2024, 0, 31), 'addMonths', 1, [2024, 2, 2]],
    ['31 January 2023 plus a month', gregorian(2023, 0, 31), 'addMonths', 1, [2023, 2, 3]],
    ['six months back', gregorian(2024, 2, 15), 'addMonths', -6, [2023, 8, 15]],
    ['a leap day plus a year', gregorian(2024, 1, 29), 'addYears', 1, [2025, 2, 1]],
    ['the last day of the year plus a day', gregorian(2024, 11, 31), 'addDays', 1, [2025, 0, 1]],
    ['the last day of Ramadan plus a day', ummalqura(1446, 8, 29), 'addDays', 1, [1446, 9, 1]],
    ['the first day of Muharram minus a day', ummalqura(1447, 0, 1), 'addDays', -1, [1446, 11, 29]],
  ] as const)('moves %s', (_case, date, move, count, expected) => {
    date[move](count);
    expect(fields(date)).toEqual(expected);
  });

  it.each(['America/Los_Angeles', 'UTC', 'Asia/Riyadh', 'Pacific/Auckland'])('means the same day in %s', (zone) => {
    // The zone has to be set before the next line, which reads 23:59 as local time. In Los Angeles
    // it is already 2 March in UTC by then, so a today taken from UTC fields would be a day late.
    vi.stubEnv('TZ', zone);
    vi.useFakeTimers({ now: new Date(2025, 2, 1, 23, 59) });
    expect(fields(dates.createGregorianDate())).toEqual([2025, 2, 1]);
    expect(fields(dates.createUmmalquraDate())).toEqual([1446, 8, 1]);
    expect(fields(ummalqura(1446, 8, 1).getQuiGregorianDate())).toEqual([2025, 2, 1]);
    expect(fields(gregorian(2025, 2, 1).getUmmalquraDate())).toEqual([1446, 8, 1]);
    // The Umm al-Qura date gives midnight in UTC whatever the zone; a Gregorian one gives midnight
    // on the device's clock.
    expect(ummalqura(1446, 8, 1).getDate().toISOString()).toBe('2025-03-01T00:00:00.000Z');
    vi.unstubAllEnvs();
  });

  it('converts every day of two centuries there and back', () => {
    const date = gregorian(1950, 0, 1);
    for (; date.year < 2200; date.addDays(1)) {
      const converted = date.getUmmalquraDate();
      // Throwing stops the loop at the first day that fails and names its fields. `addDays` moves
      // the loop's own date, so `converted` has to be made anew for each day.
      if (!converted.getValid() || converted.dayNumber !== date.dayNumber) throw new Error(String(fields(date)));
    }
  });

  // Years are added first, then months, then days: 31 January 2024 becomes 31 January 2025, then
  // 31 February, which is 3 March, then 4 March. Days first would end on 1 March. For the other
  // calendar the constructor itself throws, through `addMonths`; the zero years are skipped before
  // that.
  it('starts from today for a distance, and offers none in months of the Umm al-Qura calendar', () => {
    vi.useFakeTimers({ now: new Date(2024, 0, 31) });
    expect(fields(dates.createGregorianDate(new QuiRelativeDate(1, 1, 1)))).toEqual([2025, 2, 4]);
    expect(() => dates.createUmmalquraDate(new QuiRelativeDate(0, 1, 0))).toThrow('Method not implemented.');
  });

  it('has no text without a service', () => {
    const bound = gregorian(2025, 0, 5);
    expect([bound.toString(), bound.toJSON(), bound.dayStr, bound.monthStr]).toEqual(['', null, '05', '00']);
  });

  it("follows the app's configuration, and one date its own", () => {
    // `beforeEach` has already injected a service, and a testing module in use can't be configured
    // again, so it is reset first. The default converter reads the separator when it writes, which
    // is why replacing the separator alone is enough.
    TestBed.resetTestingModule().configureTestingModule({
      providers: [{ provide: QUI_DATE_CONFIG, useValue: { separator: '.' } }],
    });
    const date = TestBed.inject(QuiDateService).createGregorianDate(new QuiDateStruct(2025, 0, 5));
    expect(`${date}`).toBe('05.01.2025');
    date.toStringConverter = ({ year }) => `in ${year}`;
    expect(`${date}`).toBe('in 2025');
  });
});
