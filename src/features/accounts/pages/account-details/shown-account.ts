import { inject, Injectable, signal } from '@angular/core';
import { catchError, type Observable, of, tap } from 'rxjs';

import { Account } from '#api/records/accounts/account';
import type { AccountDetail } from '#api/records/accounts/account-details';
import { ActiveFlow } from '#core/flows/active-flow';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { isForErrorHandler } from '#shared/page/failures';

/** The account on the page, and the way from it to its services. */
@Injectable()
export class ShownAccount {
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly activeFlow = inject(ActiveFlow);

  readonly account = signal<Account | undefined>(undefined);
  /** What only the account's own page needs to know. */
  readonly accountDetails = signal<AccountDetail | undefined>(undefined);

  get id(): number {
    return this.account()?.id as number;
  }

  /** Shows the selected account, which the flow has seen to. Nobody shall see the balance from before a payment. */
  open(): Observable<Account> {
    const { areOutdated, selectedAccount } = this.accountsFacade;
    const known = selectedAccount as Account;
    const account$ = areOutdated() ? this.accountsFacade.readAgain(known).pipe(catchError(() => of(known))) : of(known);
    return account$.pipe(tap((account) => this.account.set(account)));
  }

  /**
   * They bring the newest balance, too: money may have moved since the list of accounts came. The page can do without
   * them; only whoever wants to read them hears of a failure.
   */
  loadDetails({ isWanted = false } = {}): void {
    this.accountsFacade.getAccountDetails(this.id).subscribe({
      next: (details) => {
        this.accountDetails.set(details);
        const { balance } = details;
        if (balance) this.account.update((account) => new Account({ ...account?.json(), balance }));
      },
      error: (failure: unknown) => {
        if (isWanted || isForErrorHandler(failure)) throw failure;
      },
    });
  }

  rename(nickName: string): void {
    this.account.update((account) => new Account({ ...account?.json(), nickName }));
    this.select();
  }

  /** Services act on the selected account, and a list that arrived meanwhile has selected the primary one. */
  select(): void {
    const account = this.account();
    if (account) this.accountsFacade.selectedAccount = account;
  }

  goTo(flowName: string): void {
    this.select();
    this.activeFlow.sendEvent({ name: flowName });
  }
}
