/*
 * Checks how an old order's dates are carried over, with a fixed today in place of the clock.
 */
import { TestBed } from '@angular/core/testing';

import { StandingOrders } from '#api/records/transfers/standing-orders';
import { QuiDateStruct, QuiGregorianDate } from '#kit/dates/values/date';
import { QuiDateService } from '#kit/dates/values/date.service';
import { provideTestTexts } from '#kit/testing/test-texts';
import { writeGregorianDay } from '#shared/wording/bank-day';

import { scheduleOf } from './old-schedule';

// From Thursday 6 March the next day taken is Sunday the 9th, and a start on 28 April moves to 1
// May.
it.each([
  ['dates that the bank takes', '2025-03-10', '2026-03-10', ['2025-03-10', '2026-03-10']],
  ['a start that has passed, on a Thursday', '2019-01-01', '2026-03-10', ['2025-03-09', '2026-03-10']],
  ['a start on the 28th', '2025-04-28', '2026-03-10', ['2025-05-01', '2026-03-10']],
  ['an end that has passed', '2019-01-01', '2020-01-01', ['2025-03-09', undefined]],
])('an old order with %s', (_case, startDate, endDate, expected) => {
  TestBed.configureTestingModule({ providers: [provideTestTexts()] });
  // The month counts from zero, so 2 is March.
  const today = new QuiGregorianDate(null, new QuiDateStruct(2025, 2, 6));
  const { transferDate, lastTransferDate } = scheduleOf(
    new StandingOrders({ startDate, endDate }),
    TestBed.inject(QuiDateService),
    today,
  );
  // A dropped end stays `undefined` instead of being written as a day.
  expect([transferDate, lastTransferDate].map((day) => day && writeGregorianDay(day))).toEqual(expected);
});
