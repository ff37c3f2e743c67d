import { Amount } from '#api/records/common/amount';
import type { KeyDescriptionResponse } from '#api/records/common/key-description';
import { MonthlyExpensesBreakdown } from '#api/records/personal-finance/applications';
import type { MonthlyExpenses } from '#features/lending/lending.types';
import { amountOf } from '#shared/money/money';

/** An amount as a request for finance carries it: exact, and written out with its currency as well. */
export function requestAmount(value: number): Amount {
  const amount = amountOf(value);
  return new Amount({ ...amount, value, customDisplay: `${amount.display} ${amount.currency}` });
}

/** Later sources win, but only with the fields that hold something. */
export function mergeValues(...sources: readonly (object | undefined)[]): Record<string, unknown> {
  const holdsSomething = (value: unknown) =>
    Array.isArray(value) ? value.length > 0 : value !== undefined && value !== null;
  return Object.fromEntries(
    sources.flatMap((source) => Object.entries(source ?? {})).filter(([, value]) => holdsSomething(value)),
  );
}

export const toBreakdown = (expenses: MonthlyExpenses): MonthlyExpensesBreakdown =>
  new MonthlyExpensesBreakdown({
    food: requestAmount(expenses.food),
    rent: requestAmount(expenses.housing),
    workersWages: requestAmount(expenses.domestic),
    education: requestAmount(expenses.education),
    healthcare: requestAmount(expenses.healthcare),
    transportation: requestAmount(expenses.transportation),
    communication: requestAmount(expenses.communications),
    insurance: requestAmount(expenses.insurance),
    otherCosts: requestAmount(expenses.other),
    nonBankFinances: requestAmount(expenses.nonbank),
    totalMonthlyExpenses: requestAmount(expenses.total),
  });

/** The shortest repayment period of the list that is not shorter than the wanted one, else the longest. */
export function nextTenor(tenors: readonly KeyDescriptionResponse[], wanted = Infinity): string | undefined {
  const sorted = [...tenors].sort((one, other) => Number(one.key) - Number(other.key));
  return (sorted.find(({ key }) => Number(key) >= wanted) ?? sorted.at(-1))?.key;
}
