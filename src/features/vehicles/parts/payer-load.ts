import { inject } from '@angular/core';
import { tap } from 'rxjs';

import { Account } from '#api/records/accounts/account';
import { isSameAccount } from '#shared/accounts/account-kinds';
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
  const isPreferred = (account: Account) =>
    preferredId === undefined ? isSameAccount(account, accounts.selectedAccount) : account.id === preferredId;
  return pageLoad(() => {
    const isFirst = !payer.accounts();
    return payer
      .load(accounts.getAccounts(false))
      .pipe(tap(() => isFirst && payer.choose(payer.accounts()?.find(isPreferred))));
  });
}

export const payerRow = (label: string, payer: PayingAccount): DetailRow => accountRow(label, payer.account());
