import { inject } from '@angular/core';
import { NEVER, type Observable, of, shareReplay, switchMap } from 'rxjs';

import { Account } from '#api/records/accounts/account';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { AccountsFacade } from '#shared/accounts/accounts.facade';

/**
 * For the first page of a service: the account on whose page it was opened, else the one that is selected now, whatever
 * is selected later. A link may open the page before the accounts have come. It waits for them, and leads back when there
 * is no account.
 */
export function neededAccount(): Observable<Account> {
  const activeFlow = inject(ActiveFlow);
  const shown = activeFlow.getData<unknown>('account');
  if (shown instanceof Account) return of(shown); // a link can only bring a text
  return inject(AccountsFacade)
    .findSelected()
    .pipe(
      switchMap((account) => {
        if (account) return of(account);
        activeFlow.sendEvent({ name: FlowEvents.Back });
        return NEVER; // nothing can be ordered while the page goes
      }),
      shareReplay(1),
    );
}
