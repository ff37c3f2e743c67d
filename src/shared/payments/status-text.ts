import { type DetailRow } from '../rows/detail-rows.component';

const known: Readonly<Record<string, string>> = {
  SUCCESS: 'components.payments.status.success',
  FAILURE: 'components.payments.status.failed',
  FAILED: 'components.payments.status.failed',
  PAID: 'components.payments.status.paid',
  UNPAID: 'components.payments.status.unpaid',
  PARTIALLY_PAID: 'components.payments.status.partlyPaid',
};

/** The text key for one of the bank's codes; one that we don't know reads "Under Review". */
export const statusText = (code = ''): string =>
  known[code.toUpperCase()] ??
  code
    .toLowerCase()
    .replaceAll('_', ' ')
    .replace(/\b[a-z]/g, (letter) => letter.toUpperCase());

export const statusRow = (label: string, code: string | undefined): DetailRow => ({
  label,
  valueKey: statusText(code),
});
