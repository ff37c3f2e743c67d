import { tap } from 'rxjs';
import { type Observable } from 'rxjs';

import { isRefusal } from '#core/http/response';
import { AccountsFacade } from '#shared/accounts/accounts.facade';

/** Drops a record that the bank has refused to carry out, and passes the failure on. */
export const withdrawIfRefused = <T>(withdraw: () => Observable<boolean>) =>
  tap<T>({ error: (failure: unknown) => void (isRefusal(failure) && withdraw().subscribe()) });

/** After money has moved: the next screen shows the new balances. It reloads them itself if this fails. */
export function refreshBalances(accountsFacade: AccountsFacade): void {
  accountsFacade.getAccounts().subscribe({
    next: (accounts) => {
      const selected = accounts.find(({ id }) => id === accountsFacade.selectedAccount?.id);
      if (selected) accountsFacade.selectedAccount = selected;
    },
    error: () => undefined,
  });
}
