import type { DetailRow } from '#shared/rows/detail-rows.component';

/** A receipt keeps all its rows: what is missing shows as a dash. */
export const withDashes = (rows: readonly DetailRow[]): DetailRow[] =>
  rows.map((row) => (row.valueKey ? row : { ...row, value: row.value || '-' }));
