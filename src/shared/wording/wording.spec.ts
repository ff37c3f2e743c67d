/*
 * Checks how dates, counts, sums and numbers are worded in English and Arabic. The Wording tests
 * run on the app's own texts plus the keys `books` and `plain`, which exist only here.
 * Expectations before a call of `speak` are in English; `speak` switches the language for what
 * follows. The number helpers at the end need no language.
 */
import { computed } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { TranslateService } from '@ngx-translate/core';

import { GOLD } from '#api/records/common/amount';
import { readNumber } from '#kit/forms/typing/read-number';
import { provideTestTexts } from '#kit/testing/test-texts';

import { amountOf } from '../money/money';
import ar from '../texts/ar';
import en from '../texts/en';
import { accountNumber, cardNumber } from './account-number';
import { mobileNumber } from './mobile-number';
import { Wording } from './wording';

describe('Wording', () => {
  let wording: Wording;
  const speak = (language: string) => TestBed.inject(TranslateService).use(language);

  beforeEach(() => {
    const books = 'zero: No books | one: 1 book for {{name}} | other: {{count}} books';
    TestBed.configureTestingModule({ providers: [provideTestTexts({ ...en, books, plain: '{{count}} x' })] });
    // The Arabic forms leave out `zero`, so a count of 0 has to fall through to `other`.
    TestBed.inject(TranslateService).setTranslation('ar', {
      ...ar,
      books: 'one: دفتر واحد | two: دفتران | few: {{count}} دفاتر | many: {{count}} دفتراً | other: {{count}} دفتر',
    });
    wording = TestBed.inject(Wording);
  });

  // The year decides the calendar: 30 Safar 1440 is a day, while 30 February 2021 is none and
  // comes back as it was typed. With slashes and the year last, the day comes first, so 04/03 is 4
  // March.
  it.each([
    ['2021-03-14T09:05:00', '14 Mar 2021, 09:05', '14 مارس 2021، 09:05'],
    ['2021-03-14', '14 Mar 2021', '14 مارس 2021'],
    ['04/03/2021 18:30', '4 Mar 2021, 18:30', '4 مارس 2021، 18:30'],
    ['1440/09/15', '15 Ramadan 1440 AH', '15 رمضان 1440 هـ'],
    ['1440-02-30', '30 Safar 1440 AH', '30 صفر 1440 هـ'],
    ['2021-02-30', '2021-02-30', '2021-02-30'],
    [undefined, '', ''],
  ])('writes the date %s, and follows the language', (date, english, arabic) => {
    // The same `computed` is read before and after the switch. Its date never changes, so the
    // second reading is right only if `dateTime` depends on the language through a signal.
    const text = computed(() => wording.dateTime(date));
    expect(text()).toBe(english);
    speak('ar');
    expect(text()).toBe(arabic);
  });

  it.each([
    ['en', 0, 'No books'],
    ['en', 1, '1 book for A | B'],
    ['en', 1200, '1,200 books'],
    ['ar', 0, '0 دفتر'],
    ['ar', 2, 'دفتران'],
    ['ar', 3, '3 دفاتر'],
    ['ar', 11, '11 دفتراً'],
    ['ar', 100, '100 دفتر'],
  ])('counts in %s: %d', (language, count, text) => {
    // The name holds a bar on purpose: the forms are split at "|" before the parameters go in, so
    // "A | B" must arrive whole.
    speak(language);
    expect(wording.counted('books', count, { name: 'A | B' })).toBe(text);
  });

  it.each(['en', 'ar'])('writes sums that a field reads back exactly, in %s', (language) => {
    speak(language);
    // The Arabic unit for SAR has a dot of its own, and USD gets direction marks in Arabic;
    // neither may disturb the number that is read back.
    const sums = ['SAR', GOLD, 'USD'].map((currency) => wording.money(amountOf(1250.5, currency)));
    expect(sums.map(readNumber)).toEqual(['1250.50', '1250.50', '1250.50']);
  });

  it('counts nothing without a count', () => {
    expect([undefined, NaN].map((count) => wording.counted('books', count))).toEqual(['', '']);
  });

  it('takes a label without forms, as the server may send one', () => {
    // With no "one:" or "other:" in the text, `counted` falls back to the whole text as its form.
    expect(wording.counted('plain', 2)).toBe('2 x');
  });

  it('names the unit of a sum', () => {
    expect([amountOf(2, 'GGM'), amountOf(2, 'USD'), undefined].map((sum) => wording.money(sum))).toEqual([
      '2.00\u00a0g',
      '2.00\u00a0USD',
      '',
    ]);
    speak('ar');
    // Only a unit in Latin capitals gets the marks; the riyal is written in Arabic letters and
    // needs none.
    expect([amountOf(2), amountOf(2, 'USD')].map((sum) => wording.money(sum))).toEqual([
      '2.00\u00a0ر.س',
      '\u200f2.00\u00a0USD\u200f',
    ]);
  });

  it('groups account numbers and hides card numbers', () => {
    // Twelve digits make three groups with no space after the last. Only the last four characters
    // of a card count, so stars in the middle change nothing.
    const texts = [accountNumber('000001600001'), cardNumber('4000123412349876'), cardNumber('4000********9876')];
    expect(texts.map((text) => text.replaceAll('\u00a0', '_'))).toEqual(['0000_0160_0001', '••••_9876', '••••_9876']);
  });

  it('groups a Saudi mobile number and leaves any other as it is', () => {
    // The second number is one digit short and the third has stars. The pattern must match from
    // end to end, so both stay untouched.
    const texts = ['966540000011', '96654000001', '966******123', undefined].map(mobileNumber);
    expect(texts).toEqual(['+966\u00a054\u00a0000\u00a00011', '96654000001', '966******123', '']);
  });
});
