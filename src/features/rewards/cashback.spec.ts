/*
 * Checks rounding down to whole multiples and the limit, which wins even when 5,000 is no multiple
 * of 300.
 */
import { mostPoints } from './cashback';

describe('the most points that can be redeemed', () => {
  it.each([
    [1250, 100, 1200],
    [12_000, 300, 5000],
    [5000, 300, 4800],
    [250, 300, 0],
  ])('of %i in steps of %i, up to 5,000, are %i', (total, multiplesRedeemable, most) => {
    expect(mostPoints(total, { multiplesRedeemable, maxPointsLimit: 5000 })).toBe(most);
  });
});
