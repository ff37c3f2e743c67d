/*
 * Decides whether a saved bill still has something to pay and whether its due day has passed.
 */
import { BillDetail } from '#api/records/sadad/bills';
import { readDate, writeDate } from '#core/ui/date-text';
import { writeLocalDay } from '#shared/wording/bank-day';

/**
 * A bill without an amount counts as 0 and is not outstanding.
 */
export const isOutstanding = ({ amountBill, status }: BillDetail): boolean =>
  status !== 'PAID' && (amountBill?.value ?? 0) > 0;

/** A bill that is due today is not overdue yet. */
export function isOverdue(bill: BillDetail, today = new Date()): boolean {
  const due = readDate(bill.dueDate ?? '');
  const isOpen = bill.status === 'UNPAID' || bill.status === 'PARTIALLY_PAID';
  // Compares days as year-first text: '2026-03-09' sorts before '2026-03-10'.
  return !!due && isOpen && isOutstanding(bill) && writeDate(due, 'YYYY-MM-DD') < writeLocalDay(today);
}
