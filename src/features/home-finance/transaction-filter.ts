import type { LoanTransactions } from '#api/records/personal-finance/loans';
import { writeDate } from '#core/ui/date-text';
import type { LoanFilter } from '#shared/transactions/loan-filter-form.model';
import { readBankDate } from '#shared/wording/wording';

/** 20260305 for 2026-03-05 and for 2026-3-5. */
function dayOrder(date: string): number {
  const [year = NaN, month = NaN, day = NaN] = date.split('-').map((part) => parseInt(part, 10));
  return year * 10_000 + month * 100 + day;
}

/** The bank sends all of a loan's transactions at once, so the app narrows them itself. Every bound counts as inside. */
export function fitsFilter(row: LoanTransactions, { amountFrom, amountTo, from, to }: LoanFilter): boolean {
  const sums = [row.debit?.value, row.credit?.value].filter((value) => value !== undefined).map(Math.abs);
  const isAnyAmount = amountFrom === undefined && amountTo === undefined;
  const day = dayOrder(writeDate(readBankDate(row.postingDate), 'YYYY-MM-DD'));
  return (
    (isAnyAmount || sums.some((sum) => sum >= (amountFrom ?? 0) && sum <= (amountTo ?? Infinity))) &&
    (!from || day >= dayOrder(from)) &&
    (!to || day <= dayOrder(to))
  );
}
