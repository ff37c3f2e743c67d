/*
 * Checks the overdue rule case by case, including a due date with a time of day and one that is
 * missing.
 */
import { BillDetail } from '#api/records/sadad/bills';
import { amountOf } from '#shared/money/money';

import { isOverdue } from './bill-status';

describe('a saved bill', () => {
  // Months count from 0, so this is 10 March, at 23:30 local time.
  const today = new Date(2026, 2, 10, 23, 30);

  it.each([
    ['2026-03-09', 'UNPAID', 10, true],
    ['2026-03-09T23:59:00', 'PARTIALLY_PAID', 0.01, true],
    ['2026-03-10', 'UNPAID', 10, false],
    ['2026-03-09', 'PAID', 10, false],
    ['2026-03-09', 'UNPAID', 0, false],
    [undefined, 'UNPAID', 10, false],
  ])('due %s, %s, with %d left is overdue: %s', (dueDate, status, left, expected) => {
    expect(isOverdue(new BillDetail({ dueDate, status, amountBill: amountOf(left) }), today)).toBe(expected);
  });
});
