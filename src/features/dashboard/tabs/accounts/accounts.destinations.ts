import { privateAccounts } from '#features/accounts/accounts.flow-names';
import { privateNewAccount } from '#features/accounts/new-account/new-account.flow-names';
import { privateActivateDebitCard } from '#features/debit-cards/debit-cards.flow-names';
import { privateBuyGold, privateGoldAccount, sellGold } from '#features/gold/gold.flow-names';
import {
  privateActivateAccount,
  privateTundraActivateAccount,
  privateTundraActivateBeneficiaries,
  privateTundraActivateVirtualCard,
} from '#features/merged-bank/merged-bank.flow-names';
import { privateTransfers } from '#features/transfers/transfers.flow-names';

import { byFlowName } from '../../destination';

/** Where the accounts, and the move from the merged bank, lead. */
export const accountsDestinations = byFlowName(
  privateAccounts,
  privateActivateAccount,
  privateActivateDebitCard,
  privateBuyGold,
  privateGoldAccount,
  privateNewAccount,
  privateTransfers,
  privateTundraActivateAccount,
  privateTundraActivateBeneficiaries,
  privateTundraActivateVirtualCard,
  sellGold,
);
