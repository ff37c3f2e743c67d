/*
 * Checks that no offer is made up to the limit or in another currency, and that otherwise the
 * smaller of limit and balance is offered, but not less than 0.
 */
import { amountOf } from '#shared/money/money';

import { offerInsteadOf } from './deposit-figures';

describe('a deposit above the daily limit of 100 SAR', () => {
  it.each([
    [100, 'SAR', 500, undefined],
    [150, 'SAR', 500, 100],
    [150, 'SAR', 80, 80],
    [150, 'SAR', -5, 0],
    [150, 'USD', 500, undefined],
  ])('for %d %s from a balance of %d offers %s', (amount, currency, balance, offer) => {
    expect(offerInsteadOf(amountOf(amount, currency), amountOf(100), amountOf(balance, currency))?.value).toBe(offer);
  });
});
