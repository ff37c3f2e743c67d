import type { TakafulAccount } from '#api/records/takaful/policies';
import { accountNumber } from '#shared/wording/account-number';

/** The line below a heading that says which contract is open. */
export const contractName = ({ nickName, number }: Partial<TakafulAccount> = {}): string =>
  [nickName, number && `\u2066${accountNumber(number)}\u2069`].filter(Boolean).join(' • ');
