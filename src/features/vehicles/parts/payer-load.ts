import { inject } from '@angular/core';
import { tap } from 'rxjs';

import { Account } from '#api/records/accounts/account';
import { accountRow } from '#shared/accounts/account-row';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { PayingAccount } from '#shared/accounts/paying-account';
import { type PageLoad, pageLoad } from '#shared/page/page-load';
import { type DetailRow } from '#shared/rows/detail-rows.component';

/**
 * Loads the accounts that can pay a page's fee. The first list presets the preferred account, by default the one that
 * is selected in the app; a later list only brings new balances.
 */
export function payerLoad(payer: PayingAccount, preferredId?: number): PageLoad<Account[]> {
  const accounts = inject(AccountsFacade);
  return pageLoad(() => {
    const id = payer.account()?.id ?? preferredId ?? accounts.selectedAccount?.id;
    const keepChoice = () => payer.choose(payer.accounts()?.find((account) => account.id === id) ?? payer.account());
    return payer.load(accounts.getAccounts(false)).pipe(tap(keepChoice));
  });
}

export const payerRow = (label: string, payer: PayingAccount): DetailRow => accountRow(label, payer.account());
