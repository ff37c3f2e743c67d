import type { Account } from '#api/records/accounts/account';
import { Amount } from '#api/records/common/amount';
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

/** A sum as the pages of the portfolios write it: at least three digits, and two or three decimals. */
function figure(value: number, currency: string | undefined): Amount {
  const display = value.toLocaleString('en-US', {
    minimumIntegerDigits: 3,
    minimumFractionDigits: 2,
    maximumFractionDigits: 3,
  });
  return new Amount({ value, currency, display });
}

export function portfolioSums(portfolios: readonly Account[]): Record<'invested' | 'cash' | 'value', Amount> {
  const currency = portfolios.at(0)?.balance?.currency;
  const invested = total(portfolios.map(({ balanceShares }) => balanceShares));
  const cash = total(portfolios.flatMap(({ cashAccounts = [] }) => cashAccounts.map(({ balance }) => balance)));
  return {
    invested: figure(invested, currency),
    cash: figure(cash, currency),
    value: figure(sumOf([invested, cash]), currency),
  };
}

function gain(amount: Amount, cost: number | undefined, decimals: number): Gain {
  const { value = 0 } = amount;
  const percentage = cost
    ? (value / cost).toLocaleString('en-US', {
        style: 'percent',
        minimumFractionDigits: 2,
        maximumFractionDigits: decimals,
      })
    : undefined;
  return { amount, isLoss: value < 0, percentage };
}

export const gainOf = ({ unrealizedProfit, costValue }: NewPortfolioDetailRest): Gain =>
  gain(unrealizedProfit ?? amountOf(0), costValue?.value, 2);

export function totalGainOf(rows: readonly NewPortfolioDetailRest[]): Gain {
  const profit = total(rows.map(({ unrealizedProfit }) => unrealizedProfit));
  return gain(
    figure(profit, rows.at(0)?.costPrice?.currency),
    total(rows.map(({ costValue }) => costValue)),
    profit < 0 ? 2 : 5,
  );
}
