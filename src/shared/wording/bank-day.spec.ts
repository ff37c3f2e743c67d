/*
 * Checks that a day written by the bank survives reading and writing back in its own calendar, and
 * that a text naming no real day gives undefined.
 */
import { QuiGregorianDate, QuiUmmalquraDate } from '#kit/dates/values/date';

import { readBankDay, writeBankDay } from './bank-day';

describe('days of the bank', () => {
  it.each([
    ['1449-02-15', QuiUmmalquraDate, '1449-02-15'],
    ['1448-2-29', QuiUmmalquraDate, '1448-02-29'],
    ['2027-03-05T00:00:00', QuiGregorianDate, '2027-03-05'],
  ])('reads %s in its own calendar and writes it back', (text, calendar, written) => {
    expect(readBankDay(text)).toBeInstanceOf(calendar);
    expect(writeBankDay(readBankDay(text))).toBe(written);
  });

  // 2027 is no leap year and a Hijri month has at most 30 days, so the first two match the pattern
  // but fail as days.
  it.each(['2027-02-29', '1449-01-31', 'soon', undefined])('finds no day in %s', (text) => {
    expect(readBankDay(text)).toBeUndefined();
  });
});
