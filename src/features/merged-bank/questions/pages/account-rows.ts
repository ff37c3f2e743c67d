import { type DetailRow } from '#shared/rows/detail-rows.component';
import { accountNumber } from '#shared/wording/account-number';

/** An account that has just become active. */
export const accountRows = (name?: string, number?: string, iban?: string): DetailRow[] => [
  { label: 'private.activateAccount.summaryView.name', value: name },
  { label: 'private.activateAccount.summaryView.accountNumber', value: accountNumber(number), id: 'account' },
  { label: 'private.activateAccount.summaryView.iban', value: iban },
];
