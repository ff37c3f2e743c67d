/*
 * Builds the rows that the confirm page and the receipt have in common, and the row of the branch.
 * The callers hand in weight and fee themselves: before the confirmation they come from the
 * choices and the stored fee, afterwards from the collection. A missing weight shows as 0 grams.
 */
import { GOLD } from '#api/records/common/amount';
import type { FeeType, GoldBranch } from '#api/records/gold/collection';
import { accountRow } from '#shared/accounts/account-row';
import { amountOf } from '#shared/money/money';
import type { DetailRow } from '#shared/rows/detail-rows.component';
import { withCommas } from '#shared/wording/with-commas';

import type { GoldAccountFacade } from '../gold-account.facade';

/** What is collected and what that costs, in the same words before and after. */
export const collectionRows = (
  { selectedGoldAccount, linkedAccount }: GoldAccountFacade,
  grams: number | undefined,
  fee: FeeType | undefined,
): DetailRow[] => [
  { label: 'private.collectGold.confirm.weight', value: amountOf(grams ?? 0, GOLD) },
  {
    ...accountRow('private.collectGold.confirm.feeBearing', {
      nickName: linkedAccount?.nickName,
      number: selectedGoldAccount?.linkedAccountNumber,
    }),
    id: 'payer',
  },
  { label: 'private.collectGold.confirm.totalFees', value: fee?.feeWithoutVAT },
  { label: 'private.collectGold.confirm.vat', value: fee?.vat },
];

/**
 * The note depends on the address: a branch that has only a city gets no note.
 */
export const branchRow = (branch: GoldBranch | undefined): DetailRow => ({
  id: 'branch',
  label: 'private.collectGold.confirm.branch',
  value: branch?.branchName,
  note: branch?.address && withCommas([branch.address, branch.city]),
});
