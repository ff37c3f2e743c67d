import type { DetailRow } from '#shared/rows/detail-rows.component';
import { accountNumber } from '#shared/wording/account-number';

/** The row of a review or a receipt that names an account, with its number below; without a name, the number alone. */
export function accountRow(label: string, account: { nickName?: string; number?: string } | undefined): DetailRow {
  const number = accountNumber(account?.number);
  return {
    id: 'account',
    label,
    ...(account?.nickName ? { value: account.nickName, note: number } : { value: number }),
  };
}
