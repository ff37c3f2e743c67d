import type { TakafulDetailsWithTransactions } from '#api/records/takaful/policies';
import { readDate } from '#core/ui/date-text';

const MONTH = 30.44;
const dayNumber = (text = ''): number => {
  const date = readDate(text);
  return date ? Date.UTC(date.year, date.month - 1, date.day) / 86_400_000 : NaN;
};

/** The bank sends the term without its unit, which follows from the first and the last day of the contract. */
export function unitOfTerm({
  programTerm = NaN,
  startOfProgram,
  endOfProgram,
}: Partial<TakafulDetailsWithTransactions>): 'years' | 'months' | undefined {
  const months = (dayNumber(endOfProgram) - dayNumber(startOfProgram)) / MONTH;
  if (Math.abs(programTerm - months) <= 1.5) return 'months';
  return Math.abs(programTerm * 12 - months) <= 12 ? 'years' : undefined;
}
