import type { Request } from 'express';

import { dayFromToday } from '#stand-in/bank/dates';
import { inLanguageOf, type Wording } from '#stand-in/bank/language';
import { money } from '#stand-in/bank/money';

const PAYMENT: Wording = ['Instalment payment', 'سداد قسط'];
const PROFIT: Wording = ['Profit for the period', 'أرباح الفترة'];

interface Repaid {
  left: number;
  installment: number;
  /** What was paid in this run, newest first. */
  payments: number[];
}

/** The bookings of a loan or a lease, newest first: today's payments, then `count` older ones, `daysApart`. */
export function transactionsOf(
  request: Request,
  { left, installment, payments }: Repaid,
  count: number,
  daysApart: number,
) {
  const older = Array.from({ length: count }, (_, index) => ({
    value: index % 2 ? -installment / 10 : installment,
    days: -(index + 1) * daysApart,
  }));
  let balance = left;
  return [...payments.map((value) => ({ value, days: 0 })), ...older].map(({ value, days }, id) => {
    const after = money(balance);
    balance += value;
    return {
      id,
      balance: after,
      credit: value > 0 ? money(value) : null,
      debit: value > 0 ? null : money(-value),
      postingDate: dayFromToday(days),
      postingDateDays: days,
      transactionDescription: inLanguageOf(request, value > 0 ? PAYMENT : PROFIT),
    };
  });
}
