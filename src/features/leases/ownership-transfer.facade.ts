/*
 * Asks the bank about the transfer of the selected lease's car and remembers the latest check
 * together with the index of the lease it was made for. Readers of the remembered check get it
 * only while that same lease is selected.
 */
import { inject, Injectable } from '@angular/core';
import { map, type Observable, tap } from 'rxjs';

import type { OwnTransCheckRest } from '#api/records/vehicles/ownership-transfer';
import { CustomerFacade } from '#shared/session/customer-facade';

import { OwnershipTransferPrivateApi } from './api/ownership-transfer-private.api';
import { AutoLeaseFacade } from './leases.facade';

class OwnershipTransferState {
  check?: { readonly accountIndex: number; readonly response: OwnTransCheckRest };
}

/** Whether the selected lease's car can become the customer's own, and how far a request has come. */
@Injectable({ providedIn: 'root' })
export class OwnershipTransferFacade extends CustomerFacade<OwnershipTransferState> {
  private readonly leases = inject(AutoLeaseFacade);
  private readonly ownershipTransferApi = inject(OwnershipTransferPrivateApi);

  constructor() {
    super(() => new OwnershipTransferState());
  }

  /** The last check, if it was about the selected lease. */
  get checkResponse(): OwnTransCheckRest | undefined {
    const { check } = this.state;
    return check?.accountIndex === this.leases.accountIndex ? check?.response : undefined;
  }

  /**
   * Asks anew on each subscription. State and index are taken before the request, so a late answer
   * is filed under the lease it was asked for: asked at index 2 and answered after a switch to 3,
   * it is not shown for 3.
   */
  getCheckResponse(): Observable<OwnTransCheckRest> {
    const { state } = this;
    const { accountIndex } = this.leases;
    return this.ownershipTransferApi
      .getCheckByAccountIndex({ params: { accountIndex } })
      .pipe(tap((response) => (state.check = { accountIndex, response })));
  }

  /**
   * Only the first entry counts; an empty list gives undefined.
   */
  getStatusResponse(): Observable<string | undefined> {
    return this.ownershipTransferApi
      .getStatusByAccountIndex({ params: { accountIndex: this.leases.accountIndex } })
      .pipe(map((entries) => entries[0]?.description));
  }
}
