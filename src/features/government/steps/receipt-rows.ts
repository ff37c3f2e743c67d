import { TranslateService } from '@ngx-translate/core';

import { Account } from '#api/records/accounts/account';
import { readDate, writeDate } from '#core/ui/date-text';
import type { DetailRow } from '#shared/rows/detail-rows.component';
import { accountNumber } from '#shared/wording/account-number';

/** "Current Account" above its number. */
export function accountRow(label: string, account: Account | undefined, translate: TranslateService): DetailRow {
  if (!account) return { label, value: '-' };

  const category = account.type?.category ?? 'CURRENT_ACCOUNT';
  const title =
    category === 'CURRENT_ACCOUNT'
      ? translate.instant('private.governmentRefund.paymentMethod.currentAccount')
      : category.replace('_', ' ').replace(/\S+/g, (word) => word[0].toUpperCase() + word.slice(1).toLowerCase());
  return { id: 'account', label, value: title, note: accountNumber(account.number) };
}

export const receiptTime = (timestamp?: string): string =>
  timestamp ? writeDate(readDate(timestamp), 'DD/MM/YYYY hh:mm') : '-';

/** A receipt keeps all its rows: what is missing shows as a dash. */
export const withDashes = (rows: readonly DetailRow[]): DetailRow[] =>
  rows.map((row) => (row.valueKey ? row : { ...row, value: row.value ?? '-' }));
