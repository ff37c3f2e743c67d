import type { AccountEStatements } from '#api/records/accounts/statements';

export const MOST_STATEMENTS = 6;

/** The newest statements. Of neighbours for the same period the first one holds. */
export function statementsToShow(statements: readonly AccountEStatements[] = []): AccountEStatements[] {
  return statements
    .filter(({ fromDate }, index) => fromDate !== statements[index - 1]?.fromDate)
    .slice(0, MOST_STATEMENTS);
}
