import type { AccountTransaction } from '#api/records/accounts/transactions';
import type { StandingOrders } from '#api/records/transfers/standing-orders';
import { toLatinDigits } from '#kit/forms/models/characters';

/** The transactions in which the text stands: in the words, the amount or the date. */
export function findTransactions(rows: readonly AccountTransaction[], search: string): readonly AccountTransaction[] {
  return findRows(rows, search, ({ transactionDescription, amount, postingDate }) => [
    transactionDescription,
    amount?.value,
    amount?.display,
    postingDate,
  ]);
}

export function findStandingOrders(rows: readonly StandingOrders[], search: string): readonly StandingOrders[] {
  return findRows(rows, search, ({ fromAccount, toAccount, amount, startDate }) => [
    fromAccount?.nickName,
    toAccount?.nickName,
    amount?.value,
    amount?.display,
    startDate,
  ]);
}

function findRows<Row>(
  rows: readonly Row[],
  search: string,
  textsOf: (row: Row) => readonly (string | number | undefined)[],
): readonly Row[] {
  const wanted = comparable(search).trim(); // keyboards like to add a blank after a word
  if (!wanted) return rows;
  return rows.filter((row) => textsOf(row).some((text) => comparable(text).includes(wanted)));
}

/** Amounts are found in the digits of either language. */
const comparable = (text: string | number = ''): string => toLatinDigits(`${text}`).toLowerCase();
