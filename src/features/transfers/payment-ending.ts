import { tap } from 'rxjs';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { isRefusal } from '#core/http/response';
import { type Observable } from 'rxjs';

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
