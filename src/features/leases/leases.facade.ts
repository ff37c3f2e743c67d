import { inject, Injectable, signal } from '@angular/core';
import { map, type Observable, of, tap } from 'rxjs';

import type { Account } from '#api/records/accounts/account';
import { isSameAccount } from '#shared/accounts/account-kinds';
import { CustomerFacade } from '#shared/session/customer-facade';

import { AutoLeasingsPrivateApi } from './api/auto-leasings-private.api';

class AutoLeaseState {
  readonly selected = signal<Account | undefined>(undefined);
  isOutdated = false;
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

  /** The selected lease as it is now; nothing when the bank no longer lists it. */
  getCurrentLease(): Observable<Account | undefined> {
    const selected = this.selectedLeaseAccount;
    if (!this.state.isOutdated) return of(selected);
    return this.getLeases().pipe(
      map((leases) => leases.find((lease) => isSameAccount(lease, selected))),
      tap((lease) => {
        if (lease && this.selectedLeaseAccount === selected) this.selectedLeaseAccount = lease;
      }),
    );
  }
}
