/*
 * Fills schedule forms in both calendars and compares the fields that a request would carry, so
 * the same Gregorian dates must come out whichever calendar the form uses. Each form is built
 * first and then offered its frequencies, as in the sheet.
 */
import { StandingOrdersFrequency } from '#api/records/transfers/standing-orders';
import { QuiDateStruct, QuiGregorianDate } from '#kit/dates/values/date';

import { type Schedule, scheduleFields } from './schedule';
import { ScheduleFormModel } from './schedule-form.model';

/**
 * Months count from 0 here, so 2 is March, while the expected strings count from 1.
 */
const march = (day: number) => new QuiGregorianDate(null, new QuiDateStruct(2025, 2, day));
const offered = (...codes: string[]) => codes.map((value) => new StandingOrdersFrequency({ value }));
/**
 * The form must be complete: for an empty field `getSchedule` gives undefined, and
 * `scheduleFields` would throw on it.
 */
const sent = (form: ScheduleFormModel) => Object.values(scheduleFields(form.getSchedule() as Schedule));

describe.each(['gregorian', 'ummalqura'] as const)('a schedule in the %s calendar', (calendar) => {
  // The 27th is a Thursday. Friday the 28th and Saturday the 29th are out, and the 30th, a Sunday,
  // is out only by its day of the month, which leaves the 31st and 1 April.
  it.each([
    ['a Monday', 3, ['2025-3-4', '2025-3-5', 'D']],
    ['a Wednesday', 5, ['2025-3-6', '2025-3-9', 'D']],
    ['a Thursday', 6, ['2025-3-9', '2025-3-10', 'D']],
    ['the 27th', 27, ['2025-3-31', '2025-4-1', 'D']],
  ])('proposes days that the bank takes on %s', (_name, today, expected) => {
    const form = new ScheduleFormModel(march(today), calendar);
    form.offer(offered('W', 'D'));
    expect(sent(form)).toEqual(expected);
  });

  it('moves the last day behind a first one that has passed it, and leaves it there', () => {
    const form = new ScheduleFormModel(march(3), calendar);
    form.offer(offered('W', 'M'));
    form.transferDate.value = march(13);
    expect(sent(form)).toEqual(['2025-3-13', '2025-3-16', 'W']);
    form.transferDate.value = march(5);
    expect(sent(form)).toEqual(['2025-3-5', '2025-3-16', 'W']);
  });

  it('asks for the last day after another repetition, unless the customer has chosen one', () => {
    const [untouched, chosen] = [0, 1].map(() => new ScheduleFormModel(march(3), calendar));
    [untouched, chosen].forEach((form) => form.offer(offered('D', 'M')));
    // This ends the proposal for one form only, so the same change to "M" empties the last day of
    // the other and leaves this one alone.
    chosen.lastTransferDate.value = march(24);
    [untouched, chosen].forEach((form) => (form.repeat.value = 'M'));
    expect(untouched.getValid()).toBe(false);
    expect(sent(chosen)).toEqual(['2025-3-4', '2025-3-24', 'M']);
  });
});
