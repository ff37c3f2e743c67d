import type { Amount } from '#api/records/common/amount';

import { amountOf, sumOf } from './money';

/** One exact sum for each currency, in the order in which the currencies first occur. */
export function currencyTotals(amounts: readonly (Amount | undefined)[]): Amount[] {
  const currencies = new Set(amounts.flatMap((amount) => amount?.currency ?? []));
  return [...currencies].map((currency) =>
    amountOf(sumOf(amounts.filter((amount) => amount?.currency === currency)), currency),
  );
}
