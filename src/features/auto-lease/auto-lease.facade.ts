/*
 * Fetches the leases and keeps the chosen one in the customer's state, where the pages share it.
 * The list itself is not kept: getLeases hands it to the caller.
 */
import { inject, Injectable, signal } from '@angular/core';
import type { Observable } from 'rxjs';

import type { Account } from '#api/records/accounts/account';
import { CustomerFacade } from '#shared/session/customer-facade';

import { AutoLeasingsPrivateApi } from './api/auto-leasings-private.api';

class AutoLeaseState {
  /**
   * A signal, so that templates and computed values that read the getter below follow a new
   * choice.
   */
  readonly selected = signal<Account | undefined>(undefined);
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
  }

  /**
   * Hidden leases are left out of the question unless the caller passes true.
   */
  getLeases(getHidden = false): Observable<Account[]> {
    return this.leasingsApi.getAutoLeasings({ query: { getHidden } });
  }
}
