import { UnderInstallmentTransaction } from '#api/records/credit-cards/installments';
import { CompletedTransaction, PendingTransaction } from '#api/records/credit-cards/transactions';

import { kindIcon } from '../../transactions/kind-icon';
import type { TransactionLine } from '../../transactions/transaction-list.component';
import type { Wording } from '../../wording/wording';

export type CardTransaction = CompletedTransaction | PendingTransaction | UnderInstallmentTransaction;

/** What a list can be narrowed by; days are written 2026-03-05. */
export interface CardTransactionFilter {
  amountFrom?: number;
  amountTo?: number;
  typeTrans?: string;
  dateFrom?: string;
  dateTo?: string;
  txStatus?: string;
}

export const isPendingTransaction = (one: CardTransaction): one is PendingTransaction =>
  one instanceof PendingTransaction;

export const isCompletedTransaction = (one: CardTransaction): one is CompletedTransaction =>
  one instanceof CompletedTransaction;
export const isInstallmentPlan = (one: CardTransaction): one is UnderInstallmentTransaction =>
  one instanceof UnderInstallmentTransaction;

/** The three records under the same names. What has no merchant, such as a fee, goes by its description. */
export function factsOfTransaction(one: CardTransaction) {
  if (isInstallmentPlan(one)) {
    const { itemId, description, transactionAmount, transactionDate, transactionDescription } = one;
    return {
      key: itemId,
      merchant: description || transactionDescription,
      amount: transactionAmount,
      date: transactionDate,
      type: transactionDescription,
    };
  }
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
        merchant: merchant || one.transactionDescription || one.description,
        amount: one.amount,
        date: one.date,
        status: one.status,
        type: one.transactionDescription,
      };
}

/**
 * The type, or else what the bank says about it. A code, such as CARD, tells a customer nothing: alone, it gets no row. A
 * description counts as it is, also in capitals.
 */
export function typeInWords(type: string | undefined, description: string | undefined): string | null {
  if (type && !/^[A-Z\d_]+$/.test(type)) return type;
  if (description && description !== type) return description;
  return type ? null : '-';
}

/** Its row in `app-transaction-list`. */
export function lineOfTransaction(one: CardTransaction, wording: Wording): TransactionLine {
  const { key, merchant, amount, date } = factsOfTransaction(one);
  return {
    title: merchant,
    subtitle: wording.date(date),
    amount,
    direction: isCompletedTransaction(one) ? undefined : 'planned',
    icon: isCompletedTransaction(one) ? kindIcon(amount, one.transactionType) : undefined,
    date: /^\d{4}-\d\d-\d\d/.test(date ?? '') ? date : undefined,
    testId: `tx-${key}`,
  };
}
