/*
 * Adds up portfolios and works out gains, both for one share and for many. The exported functions
 * reduce their records to plain numbers, sum these and wrap the results as amounts again. Nothing
 * is converted: the currency of a sum is that of the first record.
 */
import type { Account } from '#api/records/accounts/account';
import type { Amount } from '#api/records/common/amount';
import type { NewPortfolioDetailRest } from '#api/records/investments/funds';
import { amountOf, sumOf } from '#shared/money/money';

/** What is gained or lost on shares that are still held. */
export interface Gain {
  readonly amount: Amount;
  readonly isLoss: boolean;
  /** Absent for shares that cost nothing. */
  readonly percentage?: string;
}

const total = (amounts: readonly (Amount | undefined)[]) => sumOf(amounts.map((amount) => amount?.value));

export function portfolioSums(portfolios: readonly Account[]): Record<'invested' | 'cash' | 'value', Amount> {
  // Undefined for an empty list, in which case amountOf gets no currency.
  const currency = portfolios.at(0)?.balance?.currency;
  const invested = total(portfolios.map(({ balanceShares }) => balanceShares));
  const cash = total(portfolios.flatMap(({ cashAccounts = [] }) => cashAccounts.map(({ balance }) => balance)));
  return {
    invested: amountOf(invested, currency),
    cash: amountOf(cash, currency),
    value: amountOf(sumOf([invested, cash]), currency),
  };
}

function gain(amount: Amount, cost: number | undefined): Gain {
  const { value = 0 } = amount;
  // A cost of 0 or none at all gives no percentage. The percent style multiplies by 100 itself, so
  // 600 / 4000 = 0.15 becomes '15.00%'.
  const percentage = cost
    ? (value / cost).toLocaleString('en-US', {
        style: 'percent',
        minimumFractionDigits: 2,
        maximumFractionDigits: 2,
      })
    : undefined;
  return { amount, isLoss: value < 0, percentage };
}

/**
 * Tests the amount object, not its number, so a profit of zero still gives a gain.
 */
export const gainOf = ({ unrealizedProfit, costValue }: NewPortfolioDetailRest): Gain | undefined =>
  unrealizedProfit && gain(unrealizedProfit, costValue?.value);

export function totalGainOf(rows: readonly NewPortfolioDetailRest[]): Gain | undefined {
  if (!rows.every(({ unrealizedProfit }) => unrealizedProfit)) return undefined;
  // One missing cost drops the percentage, but not the amount, of the total.
  const cost = rows.every(({ costValue }) => costValue) ? total(rows.map(({ costValue }) => costValue)) : undefined;
  const profit = total(rows.map(({ unrealizedProfit }) => unrealizedProfit));
  return gain(amountOf(profit, rows.at(0)?.costPrice?.currency), cost);
}
