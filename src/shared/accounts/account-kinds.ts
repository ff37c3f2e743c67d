import { type Account, AccountEnums } from '#api/records/accounts/account';
import { GOLD } from '#api/records/common/amount';

export const isGold = ({ balance }: Account): boolean => balance?.currency === GOLD;

type Numbered = Pick<Account, 'id' | 'number'>;

/** An `id` is a place in the bank's list, which another account has once one before it was closed. The number stays. */
export const isSameAccount = (one: Numbered | undefined, other: Numbered | undefined): boolean =>
  !!one && !!other && (one.number && other.number ? one.number === other.number : one.id === other.id);

/** An account with money in it. Those of the merged bank count once they were activated. */
export const isCurrent = (account: Account): boolean =>
  !isGold(account) && account.status !== AccountEnums.Status.TUNDRA_INACTIVE;
