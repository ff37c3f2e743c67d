import type { DetailRow } from '#shared/rows/detail-rows.component';
import { accountNumber } from '#shared/wording/account-number';

type NamedAccount = { nickName?: string; number?: string } | undefined;

/** What an account is called where its number doesn't stand beside it. */
export const accountName = (account: NamedAccount): string => account?.nickName || accountNumber(account?.number);

/** The row of a review or a receipt that names an account, with its number below; without a name, the number alone. */
export function accountRow(label: string, account: NamedAccount): DetailRow {
  const number = accountNumber(account?.number);
  return {
    id: 'account',
    label,
    ...(account?.nickName ? { value: account.nickName, note: number } : { value: number }),
  };
}
