/*
 * Checks the shared conversions: dates written and read by pattern, records turned into JSON, key
 * texts and amounts. The date cases go through the service into the functions of date-text, so
 * they cover its parsing and validity rules too. The service holds no state, so one instance does
 * for all tests.
 */
import { Amount } from '#api/records/common/amount';

import { CommonUtil } from './common-util.service';

describe('CommonUtil', () => {
  const util = new CommonUtil();

  // A text without a zone keeps its own numbers. The row with another zone starts from local
  // numbers and passes through UTC, so 23:30 must come back wherever the test runs. Year 1446 is
  // below 1700, where any month may have 30 days, while 30 February 2021 is refused.
  it.each([
    ['a text of the API', '2021-05-09', 'DD/MM/YYYY', '09/05/2021'],
    ['the other year letters', '2021-05-09T14:30:00', 'yyyy-MM-DD', '2021-05-09'],
    ['names', '2021-03-05', 'dddd, MMMM Do YYYY', 'Friday, March 5th 2021'],
    ['a short form', '2021-03-05', 'D MMM YYYY', '5 Mar 2021'],
    ['a time', '2021-05-09 14:05:07', '[at] hh:mm A, HH:mm:ss', 'at 02:05 PM, 14:05:07'],
    ['midnight', '2021-05-09T00:00', 'h a', '12 am'],
    ['a moment in another zone', new Date(2021, 4, 9, 23, 30).toISOString(), 'DD/MM HH:mm', '09/05 23:30'],
    ['a date', new Date(2021, 11, 31), 'DD/MM/YYYY', '31/12/2021'],
    ['the 30th of a Hijri month', '1446-02-30', 'DD/MM/YYYY', '30/02/1446'],
    ['a day that does not exist', '2021-02-30', 'DD/MM/YYYY', 'Invalid date'],
    ['no date', 'soon', 'DD/MM/YYYY', 'Invalid date'],
    ['nothing', '', 'DD/MM/YYYY', ''],
  ])('writes %s', (_case, value, format, written) => expect(util.getFormattedDate(value, format)).toBe(written));

  it('writes a date from its numbers, the month counted from 0', () => {
    expect(util.createDate(2024, 0, 1, 'YYYY-MM-DD')).toBe('2024-01-01');
    // Month 1 is February, which has 28 days in 2023, so day 29 is refused.
    expect(util.createDate(2023, 1, 29, 'YYYY-MM-DD')).toBe('Invalid date');
    expect(util.createDate(1446, 1, 30, 'YYYY-MM-DD')).toBe('1446-02-30');
  });

  // Signs in the pattern match any signs in the text, so dashes fit slashes. The year 21 becomes
  // 2021, as two-digit years up to 68 count from 2000. MMM also takes a full month name; an
  // unknown one such as "Foo" becomes month 0, which is no date.
  it.each([
    ['09/05/2021', 'DD/MM/YYYY', '2021-05-09'],
    ['9-5-2021', 'DD/MM/YYYY', '2021-05-09'],
    ['20210509', 'YYYYMMDD', '2021-05-09'],
    ['5 March 21', 'D MMMM YY', '2021-03-05'],
    ['March 5th 2021', 'MMM Do YYYY', '2021-03-05'],
    ['31/02/2021', 'DD/MM/YYYY', 'Invalid date'],
    ['5 Foo 2021', 'D MMM YYYY', 'Invalid date'],
    ['soon', 'DD/MM/YYYY', 'Invalid date'],
    ['', 'DD/MM/YYYY', ''],
  ])('reads %s as %s', (text, format, written) =>
    expect(util.getFormattedDateWithNonStandardFormat(text, format, 'YYYY-MM-DD')).toBe(written),
  );

  it.each([
    [1, 'Saturday, January 1st 2022'],
    [3, 'Monday, January 3rd 2022'],
    [12, 'Wednesday, January 12th 2022'],
    [22, 'Saturday, January 22nd 2022'],
  ])('names the day %i days ahead', (days, written) => {
    // One minute before the new year, adding days to the 31st must roll over into January 2022.
    // Day 12 takes "th" although it ends in 2, unlike 22.
    vi.useFakeTimers({ now: new Date(2021, 11, 31, 23, 59) });
    expect(util.getDateFromXDaysAheadFromToday(days)).toBe(written);
    vi.useRealTimers();
  });

  it('drops the properties that hold nothing, except for those to keep', () => {
    const object = { a: 0, b: null, c: undefined, d: null };
    // Zero counts as a value and stays; "x" is not added, since only keys of the object itself are
    // looked at.
    expect(util.removeNullProperties(object, ['b', 'x'])).toEqual({ a: 0, b: null });
  });

  it('turns records back into JSON and leaves the rest alone', () => {
    const amount = new Amount({ value: 5 });
    expect(util.getDeserializedModel([[amount], 7])).toEqual([[amount.json()], 7]);
    const inner = { amount, list: [1] };
    const copied = util.deserializeModelObjProps({ amount, amounts: [amount], inner });
    // The inner object has no json method, so it is copied as a plain object instead of being
    // converted.
    expect(copied).toEqual({ amount: amount.json(), amounts: [amount.json()], inner });
    expect(copied['inner']).not.toBe(inner);
    // Copying goes into lists and plain objects only, so a record deeper down remains the same
    // instance.
    expect((copied['inner'] as typeof inner).amount).toBe(amount);
  });

  it.each(['\r\n', '\n'])('takes the body out of a PEM key', (end) => {
    // The empty last element ends the key with a line break, which must disappear as well.
    const key = ['-----BEGIN PUBLIC KEY-----', 'MIIBIjANBg', 'kqhkiG+/w0=', '-----END PUBLIC KEY-----', ''].join(end);
    expect(util.sanitizePublicKey(key)).toBe('MIIBIjANBgkqhkiG+/w0=');
  });

  it('makes amounts in riyals of numbers', () => {
    const values = util.convertObjectParamsFromNumberToAmount({ limit: 500, name: 'x' }, ['limit']);
    expect(values).toEqual({ limit: new Amount({ value: 500, currency: 'SAR' }), name: 'x' });
    expect(util.convertObjectParamsFromNumberToAmount(undefined, ['limit'])).toBeNull();
  });
});
