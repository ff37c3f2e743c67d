import { Injectable } from '@angular/core';
import { type Observable, of } from 'rxjs';

import type { Account } from '#api/records/accounts/account';
import { CustomerFacade } from '#shared/session/customer-facade';

class EarlySettlementState {
  lease?: Account;
  fromTabLeaseNotification = false;
}

/** Settles a lease before its time. */
@Injectable({ providedIn: 'root' })
export class EarlySettlementFacade extends CustomerFacade<EarlySettlementState> {
  constructor() {
    super(() => new EarlySettlementState());
  }

  /** Hands over the lease whose notice the customer has opened on the finance tab. */
  resumeFromNotice(lease: Account): void {
    this.reset();
    Object.assign(this.state, { lease, fromTabLeaseNotification: true });
  }

  /** Whether a settlement of this lease waits for the customer. None can be asked for yet. */
  checkEarlySettlementStatus(_leaseId: number | undefined): Observable<boolean> {
    return of(false);
  }
}
