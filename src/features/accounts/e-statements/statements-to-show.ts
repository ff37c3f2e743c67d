import type { AccountEStatements } from '#api/records/accounts/statements';

export const MOST_STATEMENTS = 6;

/** One without a period is told apart by its own date, or by its month. */
const periodOf = (statement?: AccountEStatements) =>
  statement?.fromDate || statement?.statementDate || statement?.monthDesc;

/** The newest statements. Of neighbours for the same period the first one holds. */
export function statementsToShow(statements: readonly AccountEStatements[] = []): AccountEStatements[] {
  return statements
    .filter((statement, index) => !periodOf(statement) || periodOf(statement) !== periodOf(statements[index - 1]))
    .slice(0, MOST_STATEMENTS);
}
