/*
 * Takes payments towards a car lease and books them on it. `twoPhase` gets the rules of the
 * payment as callbacks, which find the lease anew from the ids in the record; `commit` hands it to
 * `repay`. That changes the remembered lease in place, which is how the lease routes come to show
 * the new figures.
 */
import { randomInt } from 'node:crypto';

import { Router } from 'express';

import { dayFromToday } from '#stand-in/bank/dates';
import { refuse } from '#stand-in/bank/errors';
import { money, valueOf } from '#stand-in/bank/money';
import { twoPhase } from '#stand-in/bank/two-phase';
import { words } from '#stand-in/bank/words';
import type { Person } from '#stand-in/data/people';

import { monthsAfter } from './days.ts';
import { leaseNamed } from './leases.ts';
import type { Lease } from './samples.ts';

/**
 * The limit itself is included: a payment of exactly 100 is ready at once.
 */
const WITHOUT_A_CODE = 100;

/**
 * Never below zero: 1_200 less 2_000 gives 0.
 */
const less = (sum: number, paid: number) => Math.max(0, money(sum - paid).value);
/**
 * `Object` turns a missing `accountTo` into an empty object, so it ends in the refusal of
 * `leaseNamed` and not in a type error.
 */
const paidLease = (owner: Person, { accountTo }: Record<string, unknown>) =>
  leaseNamed(owner, Object(accountTo).id, Object(accountTo).number);

/** Every instalment that is covered moves the due date by a month. */
export function repay(lease: Lease, value: number): void {
  // `transactionsOf` walks back from the current balance, so the newest payment must come first.
  lease.payments.unshift(value);
  lease.paid = money(lease.paid + value).value;
  lease.left = less(lease.left, value);
  lease.arrears = less(lease.arrears, value);
  lease.advance = money(lease.advance + value).value;
  // Paying 4_000 at 1_850 leaves 2_150, then 300, and moves the date by two months. The loop ends
  // only if the instalment is above zero.
  while (lease.advance >= lease.installment) {
    lease.advance = less(lease.advance, lease.installment);
    lease.dueDate = monthsAfter(lease.dueDate, 1);
  }
  // Needs the new `left` and `advance`, so it comes last. Part of a due amount leaves the rest:
  // 1_000 of 1_850 leaves 850. Once it is covered, the next instalment less the advance is due:
  // after those 4_000, 1_850 - 300 = 1_550.
  lease.due = Math.min(lease.left, less(lease.due, value) || less(lease.installment, lease.advance));
}

export const paymentRoutes = Router();

twoPhase(paymentRoutes, '/private/v1/autoLeasingPayment', {
  check(owner, record) {
    // Paying exactly what is left is allowed, and brings the lease to zero.
    if (valueOf(record['amount']) <= paidLease(owner, record).left) return;
    refuse('MORE_THAN_LEFT', [
      'This is more than is left to pay on your lease. Enter a lower amount.',
      'المبلغ أكبر من المتبقي على عقدك. أدخل مبلغاً أقل.',
    ]);
  },
  debit: (_owner, { accountFrom, amount }) => ({
    account: accountFrom,
    value: valueOf(amount),
    text: ['Car lease instalment', 'قسط التمويل التأجيري'],
    type: 'TRANSFER',
  }),
  ready: (_owner, { amount }) => valueOf(amount) <= WITHOUT_A_CODE,
  commit(owner, record) {
    repay(paidLease(owner, record), valueOf(record['amount']));
    // The upper bound is exclusive, so the number has eight digits. `receipt` reads both fields
    // next to those of the record.
    return { journalId: `AL${randomInt(1e7, 1e8)}`, paymentDate: dayFromToday(0) };
  },
  receipt: ({ accountFrom, accountTo, amount, journalId, paymentDate }) => ({
    title: ['Car lease payment', 'سداد قسط التمويل التأجيري'],
    lines: [
      [words.from, Object(accountFrom).number],
      [['Car lease', 'التمويل التأجيري'], Object(accountTo).number],
      [words.amount, money(valueOf(amount))],
      [words.date, paymentDate],
      [words.reference, journalId],
    ],
  }),
});
