import { TranslateService } from '@ngx-translate/core';

import { Account } from '#api/records/accounts/account';
import { categoryTitle } from '#shared/accounts/category-title';
import type { DetailRow } from '#shared/rows/detail-rows.component';
import { accountNumber } from '#shared/wording/account-number';

/** The kind of an account in words: "Current account". */
export function accountTitle({ type }: Account, translate: TranslateService): string {
  const category = type?.category ?? 'CURRENT_ACCOUNT';
  return category === 'CURRENT_ACCOUNT'
    ? translate.instant('private.governmentRefund.paymentMethod.currentAccount')
    : categoryTitle(category);
}

/** That title above the account's number. */
export function accountRow(label: string, account: Account | undefined, translate: TranslateService): DetailRow {
  if (!account) return { label, value: '-' };
  return { id: 'account', label, value: accountTitle(account, translate), note: accountNumber(account.number) };
}

/** A receipt keeps all its rows: what is missing shows as a dash. */
export const withDashes = (rows: readonly DetailRow[]): DetailRow[] =>
  rows.map((row) => (row.valueKey ? row : { ...row, value: row.value ?? '-' }));
