/*
 * Checks the arithmetic of sums: rounding, adding, comparing, completing a fee, and reading
 * numbers out of text. The cases run the functions directly, without Angular's injector. Amounts
 * built by `amountOf` feed the tests of `sumOf`, `covers` and `completeFee`, so a fault in its
 * rounding shows up there too. Bare numbers stand beside records on purpose, because a bare number
 * has no currency and fits with any.
 */
import { Amount } from '#api/records/common/amount';
import { IncompleteAnswer } from '#core/http/response';

import { isForErrorHandler } from '../page/failures';
import { amountOf, completeFee, covers, knownPrice, readAmount, sumInText, sumOf } from './money';

describe('money', () => {
  it.each([
    [1250, 1250, '1,250.00'],
    [1.005, 1.01, '1.01'],
    [-1.005, -1.01, '-1.01'],
    [1002 * 0.3, 300.6, '300.60'],
    [-0.001, 0, '0.00'],
    [99_999_999_999.99, 99_999_999_999.99, '99,999,999,999.99'],
  ])('makes an amount of %d', (given, value, display) => {
    // 1.005 * 100 is 100.49999999999999 in binary; cut to 15 digits it is 100.5, which rounds to
    // 101 and gives 1.01. For -0.001 the sign is dropped, or the display would be "-0.00".
    expect(amountOf(given).json()).toMatchObject({ value, display, currency: 'SAR', decimals: 2 });
  });

  it('adds without binary fractions, and keeps a third decimal', () => {
    expect(sumOf([0.1, amountOf(0.2), undefined])).toBe(0.3);
    expect(sumOf([84_250.75, -34.5, -84_216.25])).toBe(0);
    // The total is rounded to six decimals, not to two, or 1.003 would shrink to 1.
    expect(sumOf([amountOf(1.001, 'KWD', 3), 0.002])).toBe(1.003);
  });

  it('does not add dollars to riyals', () => {
    expect(() => sumOf([amountOf(1), amountOf(1, 'USD')])).toThrow('SAR and USD');
  });

  it.each([
    ['the same sum', amountOf(0.3), 0.1 + 0.2, true],
    ['a halala more', amountOf(300.6), amountOf(300.61), false],
    ['riyals with gold', amountOf(5000, 'GGM'), amountOf(4000), false],
    ['an unknown sum', amountOf(1), undefined, false],
    ['nothing with an unknown balance', undefined, 0, false],
  ])('tells whether it covers %s', (_, balance, sum, expected) => {
    // 0.1 + 0.2 is a trace more than 0.3, so the first case holds only because both sides are
    // rounded before they are compared.
    expect(covers(balance, sum)).toBe(expected);
  });

  it('takes 0 for a price, but not one that is missing', () => {
    expect([30, 0, '34.50', '0.00', amountOf(0)].map(knownPrice)).toEqual([30, 0, 34.5, 0, 0]);
    for (const unknown of [undefined, null, '', 'free', NaN, {}]) {
      // Stays undefined when nothing is thrown, and then the expectation below fails as well.
      let failure: unknown;
      try {
        knownPrice(unknown);
      } catch (thrown) {
        failure = thrown;
      }
      // The page tells it and offers another try.
      expect(failure && !isForErrorHandler(failure)).toBe(true);
    }
  });

  it.each([
    ['a fee and its VAT', { fee: '1,000.00', vat: '150.00' }, [1000, 150, 1150]],
    ['a fee with an empty VAT', { fee: 30, vat: '' }, [30, 0, 30]],
    ['a fee alone, of 0', { fee: '0.00' }, [0, 0, 0]],
    ['a total and its VAT', { vat: amountOf(0.3), total: amountOf(2.3) }, [2, 0.3, 2.3]],
    ['a total alone', { fee: null, total: 345 }, [345, 0, 345]],
    ['all three', { fee: 300, vat: 45, total: 345 }, [300, 45, 345]],
  ])('completes %s', (_named, named, [fee, vat, total]) => {
    // 2.3 - 0.3 comes out as 1.9999999999999998, and `sumOf` makes it 2. An empty VAT counts as 0,
    // while an empty fee is worked out from the total.
    expect(completeFee(named)).toMatchObject({ fee: { value: fee }, vat: { value: vat }, total: { value: total } });
  });

  it('completes a fee in its own currency, and leaves what is named as the bank writes it', () => {
    // This record has a `display`, so it comes back as it is, with "10". The VAT has none and is
    // built anew in the fee's currency.
    const fee = new Amount({ value: 10, display: '10', currency: 'USD' });
    const { fee: same, vat, total } = completeFee({ fee, vat: new Amount({ value: 1.5 }) });
    expect([same, vat.display, total.display, total.currency]).toEqual([fee, '1.50', '11.50', 'USD']);
  });

  it('knows no price from a VAT alone', () => {
    for (const named of [{}, { vat: 45 }, { fee: '', total: undefined }])
      expect(() => completeFee(named)).toThrow(IncompleteAnswer);
  });

  it.each([
    ['1,250.00', 1250],
    ['1,250.00 SAR', 1250],
    ['005.00', 5],
    ['−212.40', -212.4],
    ['١٬٢٥٠٫٥', 1250.5],
    ['.5', 0.5],
    ['1,25', undefined],
    ['1.250,00', undefined],
    ['1e3', undefined],
    ['', undefined],
    [null, undefined],
  ])('reads %s', (text, expected) => {
    // "1,25" fails because a comma must be followed by groups of three digits, and "1.250,00"
    // because no comma may follow the point.
    expect(readAmount(text)).toBe(expected);
  });

  it.each([
    ['30.00 SAR', '30.00'],
    ['1,034.50 ر.س', '1,034.50'],
    ['30.00 SAR a month', undefined],
  ])('finds the sum that "%s" is', (text, display) => {
    expect(sumInText(text)?.display).toBe(display);
  });
});
