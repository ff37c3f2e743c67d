import { GOLD } from '#api/records/amount';
import { type Account, AccountEnums } from '#api/records/shared';

export const isGold = ({ balance }: Account): boolean => balance?.currency === GOLD;

/** An account with money in it. Those of the merged bank count once they were activated. */
export const isCurrent = (account: Account): boolean =>
  !isGold(account) && account.status !== AccountEnums.Status.TUNDRA_INACTIVE;
