import type { QueryMap } from '#core/http/request';
import { writeLocalDay } from '#shared/wording/bank-day';

/** What a search for transactions may be narrowed by. An empty text, 0 and null count as not given. */
export interface TransactionFilters {
  /** Dates as `2024-03-05` or `2024-3-5`. */
  dateFrom?: string | null;
  dateTo?: string | null;
  amountFrom?: number | null;
  amountTo?: number | null;
  transactionType?: string | null;
  beneficiaryId?: string | null;
  beneficiaryType?: string | null;
}

/** Without an upper limit the bank searches up to this amount. */
const HIGHEST_AMOUNT = 1_000_000;

/** The question for one page of transactions: the last month, unless the filters say otherwise. */
export function transactionsQuery(
  inOut: string,
  filters: TransactionFilters,
  { page, size }: { page: number; size: number },
  today = new Date(),
): QueryMap {
  const query = {
    dateFrom: filters.dateFrom || writeLocalDay(oneMonthBefore(today)),
    dateTo: filters.dateTo || writeLocalDay(today),
    size,
    page,
    amountFrom: filters.amountFrom || 0,
    amountTo: filters.amountTo || HIGHEST_AMOUNT,
    inOut,
    typeTrans: filters.transactionType || '',
    beneficiaryType: filters.beneficiaryType || '',
  };
  return filters.beneficiaryId ? { ...query, beneficiaryId: filters.beneficiaryId } : query;
}

/** A day that the shorter month lacks runs over into the next one: 31 March gives 3 March. */
function oneMonthBefore(date: Date): Date {
  return new Date(date.getFullYear(), date.getMonth() - 1, date.getDate());
}
