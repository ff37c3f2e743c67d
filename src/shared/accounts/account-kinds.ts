import { type Account, AccountEnums } from '#api/records/accounts/account';
import { GOLD } from '#api/records/common/amount';

export const isGold = ({ balance }: Account): boolean => balance?.currency === GOLD;

/** An account with money in it. Those of the merged bank count once they were activated. */
export const isCurrent = (account: Account): boolean =>
  !isGold(account) && account.status !== AccountEnums.Status.TUNDRA_INACTIVE;
