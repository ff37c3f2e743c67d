/*
 * Condenses the expenses a customer declares by kind into the groups of the bank's lending
 * program, all in one currency.
 */
import { Amount } from '#api/records/common/amount';
import { CreditCardLendingProgram } from '#api/records/credit-cards/applications';
import type { ExpenseKind, MonthlyExpenses } from '#features/lending/lending.types';
import { RIYAL, sumOf } from '#shared/money/money';

/** The expenses in the bank's five groups. It reads only their values; `display` stays "0". */
export function lendingProgramOf(expenses?: MonthlyExpenses, currency = RIYAL): CreditCardLendingProgram {
  const sum = (...kinds: ExpenseKind[]) =>
    new Amount({ currency, decimals: 2, display: '0', value: sumOf(kinds.map((kind) => expenses?.[kind])) });
  // Each kind belongs to one group only, so nothing counts twice. With food at 500 and education
  // at 300 and no other core expense, the core group comes to 800.
  return new CreditCardLendingProgram({
    declaredCoreExpenses: sum('food', 'education', 'healthcare', 'transportation', 'communications'),
    declaredMonthlyObligations: sum('insurance'),
    houseMaidDriver: sum('domestic'),
    housingRent: sum('housing'),
    otherExpenses: sum('nonbank', 'other'),
  });
}
