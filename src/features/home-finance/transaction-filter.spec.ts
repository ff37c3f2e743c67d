/*
 * Checks fitsFilter with a single debit of 425, at and beyond the bounds of amount and day.
 */
import { LoanTransactions } from '#api/records/personal-finance/loans';
import { amountOf } from '#shared/money/money';

import { fitsFilter } from './transaction-filter';

describe('the filter of a home loan', () => {
  const row = new LoanTransactions({ debit: amountOf(425), postingDate: '2026-10-05T09:30:00' });

  // An upper bound of 0 must count as a bound, not as a missing one. Days without leading zeros
  // would sort wrongly if compared as text.
  it.each([
    [{}, true],
    [{ amountFrom: 425, amountTo: 425 }, true],
    [{ amountFrom: 425.01 }, false],
    [{ amountTo: 0 }, false],
    [{ from: '2026-9-30', to: '2026-10-5' }, true],
    [{ from: '2026-10-10' }, false],
    [{ to: '2026-9-30' }, false],
  ])('%j lets the row through: %s', (filter, fits) => {
    expect(fitsFilter(row, filter)).toBe(fits);
  });

  it('knows the day in every form in which the bank writes it', () => {
    // Day first: the fifth of the tenth month passes, the sixth is too late.
    const written = new LoanTransactions({ postingDate: '05/10/2026' });
    expect([{ from: '2026-10-5' }, { from: '2026-10-6' }].map((filter) => fitsFilter(written, filter))).toEqual([
      true,
      false,
    ]);
  });
});
