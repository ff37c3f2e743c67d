import { dayOf } from './dates.ts';
import type { PdfContent } from './pdf.ts';
import { words } from './words.ts';

/** The receipt of a resource that has none of its own: what most records say. */
export const plainReceipt = (record: Record<string, unknown>): PdfContent => ({
  title: words.receipt,
  lines: [
    [words.date, dayOf(new Date(String(record['timestamp'])))],
    [words.amount, record['amount']],
    [words.total, record['totalAmount']],
    [words.reference, record['journalId'] ?? record['id']],
  ],
});
