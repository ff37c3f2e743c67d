import { inject, Injectable, signal } from '@angular/core';
import { catchError, concat, EMPTY, map, type Observable, of, tap } from 'rxjs';

import type { Account } from '#api/records/accounts/account';
import { isSameAccount } from '#shared/accounts/account-kinds';
import { isForErrorHandler } from '#shared/page/failures';
import { CustomerFacade } from '#shared/session/customer-facade';

import { AutoLeasingsPrivateApi } from './api/auto-leasings-private.api';

class AutoLeaseState {
  readonly selected = signal<Account | undefined>(undefined);
  isOutdated = false;
  /** The numbers of the leases for which a payment was sent. Whatever became of it, it can still arrive at the bank. */
  readonly paid = new Set<string | undefined>();
}

/** The customer's car leases, and the one that they are working on. */
@Injectable({ providedIn: 'root' })
export class AutoLeaseFacade extends CustomerFacade<AutoLeaseState> {
  private readonly leasingsApi = inject(AutoLeasingsPrivateApi);

  constructor() {
    super(() => new AutoLeaseState());
  }

  get selectedLeaseAccount(): Account | undefined {
    return this.state.selected();
  }

  set selectedLeaseAccount(lease: Account | undefined) {
    this.state.selected.set(lease);
    this.state.isOutdated = false;
  }

  /** How the bank's paths name the selected lease. */
  get accountIndex(): number {
    return this.selectedLeaseAccount?.id as number;
  }

  getLeases(getHidden = false): Observable<Account[]> {
    return this.leasingsApi.getAutoLeasingsPrivate({ query: { getHidden } });
  }

  /** Something may have changed the selected lease, such as a payment. */
  markOutdated(): void {
    this.state.isOutdated = true;
  }

  /** A payment for the selected lease is on its way to the bank. */
  expectPayment(): void {
    this.state.paid.add(this.selectedLeaseAccount?.number);
  }

  /** The selected lease as it is now; nothing when the bank no longer lists it. */
  getCurrentLease(): Observable<Account | undefined> {
    return this.state.isOutdated ? this.readSelectedLease() : of(this.selectedLeaseAccount);
  }

  /** The same for a page. After a payment the known lease comes first, and then the newest one if it can be read. */
  followCurrentLease(): Observable<Account | undefined> {
    const { isOutdated, paid } = this.state;
    const current$ = this.getCurrentLease();
    if (isOutdated || !paid.has(this.selectedLeaseAccount?.number)) return current$;
    const newest$ = this.readSelectedLease().pipe(
      catchError((failure: unknown) => {
        if (isForErrorHandler(failure)) throw failure;
        return EMPTY;
      }),
    );
    return concat(current$, newest$);
  }

  private readSelectedLease(): Observable<Account | undefined> {
    const selected = this.selectedLeaseAccount;
    return this.getLeases().pipe(
      map((leases) => leases.find((lease) => isSameAccount(lease, selected))),
      tap((lease) => {
        if (lease && this.selectedLeaseAccount === selected) this.selectedLeaseAccount = lease;
      }),
    );
  }
}
