import type { Account } from '#api/records/accounts/account';
import { sumOf } from '#shared/money/money';

/** Days from which on a date is shown as near. */
export const WARNING_DAYS = { installment: 10, maturity: 5 };

/** What is paid and what is left; nothing while the bank names only one of the two. */
export function repaymentOf(lease: Account | undefined) {
  const { alreadyPaidAmount: paid, remainingAmount: left } = lease ?? {};
  if (paid?.value === undefined || left?.value === undefined) return undefined;
  const total = sumOf([paid, left]);
  return { paid, left, isFullyPaid: left.value <= 0, progress: total ? (100 * paid.value) / total : 100 };
}

export function urgencyOf(days: number, warningDays: number): 'passed' | 'near' | 'far' {
  if (days <= 0) return 'passed';
  return days <= warningDays ? 'near' : 'far';
}
