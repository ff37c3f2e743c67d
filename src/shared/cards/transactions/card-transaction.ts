import { type CompletedTransaction, PendingTransaction } from '#api/records/credit-cards/transactions';

import type { TransactionLine } from '../../transactions/transaction-list.component';
import type { Wording } from '../../wording/wording';

export type CardTransaction = CompletedTransaction | PendingTransaction;

/** What a list can be narrowed by; days are written 2026-03-05. */
export interface CardTransactionFilter {
  amountFrom?: number;
  amountTo?: number;
  typeTrans?: string;
  dateFrom?: string;
  dateTo?: string;
}

export const isPendingTransaction = (one: CardTransaction): one is PendingTransaction =>
  one instanceof PendingTransaction;

/** Both records under the same names. */
export function factsOfTransaction(one: CardTransaction) {
  const { merchant } = one;
  return isPendingTransaction(one)
    ? {
        key: one.transactionId,
        merchant,
        amount: one.amountSR,
        date: one.transactionDate,
        status: one.statusDescription,
      }
    : {
        key: one.itemId,
        merchant,
        amount: one.amount,
        date: one.date,
        status: one.status,
        type: one.transactionDescription,
      };
}

/** Its row in `app-transaction-list`. */
export function lineOfTransaction(one: CardTransaction, wording: Wording): TransactionLine {
  const { key, merchant, amount, date } = factsOfTransaction(one);
  return {
    title: merchant,
    subtitle: wording.date(date),
    amount,
    direction: isPendingTransaction(one) ? 'planned' : undefined,
    date: /^\d{4}-\d\d-\d\d/.test(date ?? '') ? date : undefined,
    testId: `tx-${key}`,
  };
}
