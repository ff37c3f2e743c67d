import { inject, Injectable, signal } from '@angular/core';
import { catchError, map, type Observable, of, switchMap, tap } from 'rxjs';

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

  /** Shows the account that a notice names, else the selected one. After a link there may be none. */
  open(id?: number): Observable<Account | undefined> {
    const account$ = id === undefined ? this.findSelected() : this.accountsFacade.selectById(id);
    return account$.pipe(tap((account) => this.account.set(account)));
  }

  private findSelected(): Observable<Account | undefined> {
    const { selectedAccount } = this.accountsFacade;
    // Back from a service the page shows the same account as before, also one of gold that a notice has opened.
    const selected$ = selectedAccount ? of(selectedAccount) : this.accountsFacade.findSelected();
    return selected$.pipe(
      map((selected) => selected ?? this.accountsFacade.accountsFound?.at(0)),
      tap((account) => account && (this.accountsFacade.selectedAccount = account)),
      switchMap((account) => {
        const known$ = of(account);
        if (!account || !this.accountsFacade.areOutdated()) return known$;
        // Nobody shall see the balance from before a payment.
        return this.accountsFacade.readAgain(account).pipe(catchError(() => known$));
      }),
    );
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
