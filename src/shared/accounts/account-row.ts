import type { DetailRow } from '#shared/rows/detail-rows.component';
import { accountNumber } from '#shared/wording/account-number';

/** The row of a review or a receipt that names an account, with its number below. */
export const accountRow = (label: string, account: { nickName?: string; number?: string } | undefined): DetailRow => ({
  id: 'account',
  label,
  value: account?.nickName,
  note: accountNumber(account?.number),
});
