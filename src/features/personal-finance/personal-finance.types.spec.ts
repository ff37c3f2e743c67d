/*
 * Leaves out one of three figures at a time and expects toFinance to restore it exactly from the
 * other two.
 */
import { LoanAccountDetailLmp } from '#api/records/personal-finance/loans';
import { amountOf } from '#shared/money/money';

import { toFinance } from './personal-finance.types';

it.each(['loanAmount', 'amountPaid', 'amountLeft'])('a finance without "%s" has it from its other figures', (left) => {
  const figures = { loanAmount: amountOf(80_000), amountPaid: amountOf(40_000.1), amountLeft: amountOf(39_999.9) };
  const { account, isEligibleForTopUp } = toFinance(new LoanAccountDetailLmp({ ...figures, [left]: null }), 0);
  expect([account.loanAmount?.value, account.amountPaid?.value, account.amountLeft?.value]).toEqual([
    80_000, 40_000.1, 39_999.9,
  ]);
  // The 40,000.1 paid exceeds a fifth of 80,000, which is 16,000.
  expect(isEligibleForTopUp).toBe(true);
});
