import type { KeyDescriptionResponse } from '#api/records/common/key-description';
import { MonthlyExpensesBreakdown } from '#api/records/personal-finance/applications';
import type { MonthlyExpenses } from '#features/lending/lending.types';
import { amountOf } from '#shared/money/money';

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
    food: amountOf(expenses.food),
    rent: amountOf(expenses.housing),
    workersWages: amountOf(expenses.domestic),
    education: amountOf(expenses.education),
    healthcare: amountOf(expenses.healthcare),
    transportation: amountOf(expenses.transportation),
    communication: amountOf(expenses.communications),
    insurance: amountOf(expenses.insurance),
    otherCosts: amountOf(expenses.other),
    nonBankFinances: amountOf(expenses.nonbank),
    totalMonthlyExpenses: amountOf(expenses.total),
  });

/** The shortest repayment period of the list that is not shorter than the wanted one, else the longest. */
export function nextTenor(tenors: readonly KeyDescriptionResponse[], wanted = Infinity): string | undefined {
  const sorted = [...tenors].sort((one, other) => Number(one.key) - Number(other.key));
  return (sorted.find(({ key }) => Number(key) >= wanted) ?? sorted.at(-1))?.key;
}
