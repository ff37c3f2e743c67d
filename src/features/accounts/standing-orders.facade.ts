import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { map, tap } from 'rxjs';

import type { StandingOrders } from '#api/records/transfers/standing-orders';
import { loadInto } from '#core/records/load-into';
import { Loader } from '#core/records/loader';
import { FacadeStore } from '#core/records/response-store';
import { AccountsV3PrivateApi } from '#features/transfers/api/accounts-v3-private.api';
import { AccountsPrivateApi } from '#shared/accounts/api/accounts-private.api';
import { resetOnLogout } from '#shared/session/session-end';

class StandingOrdersState {
  readonly activeScheduledTransactions = new FacadeStore<StandingOrders[]>();
  /** Standing orders of the merged bank that the customer has not taken over yet. */
  readonly inactiveScheduledTransactions = new FacadeStore<StandingOrders[]>();
  readonly loader = new Loader();
  selectedScheduledTransaction?: StandingOrders;
}

/** The standing orders of an account, and their receipts. */
@Injectable({ providedIn: 'root' })
export class StandingOrdersFacade {
  private readonly accountsApi = inject(AccountsPrivateApi);
  private readonly accountsV3Api = inject(AccountsV3PrivateApi);
  private state = new StandingOrdersState();

  constructor() {
    resetOnLogout(() => (this.state = new StandingOrdersState()));
  }

  get activeScheduledTransactions() {
    return this.state.activeScheduledTransactions.toSecureResponse();
  }
  get inactiveScheduledTransactions() {
    return this.state.inactiveScheduledTransactions.toSecureResponse();
  }

  get selectedScheduledTransaction(): StandingOrders | undefined {
    return this.state.selectedScheduledTransaction;
  }
  set selectedScheduledTransaction(order: StandingOrders | undefined) {
    this.state.selectedScheduledTransaction = order;
  }

  /** Loads the standing orders, which come all at once. */
  getActiveScheduledTransactions(id: number): void {
    const { activeScheduledTransactions, inactiveScheduledTransactions, loader } = this.state;
    inactiveScheduledTransactions.clear();
    const active$ = this.accountsV3Api.getStandingordersById({ params: { id } }).pipe(
      tap({
        next: ({ tundraInactive }) => {
          inactiveScheduledTransactions.set(withStatus(tundraInactive, 'INACTIVE'));
        },
        error: (error) => inactiveScheduledTransactions.setError(error),
      }),
      map(({ active }) => withStatus(active, 'ACTIVE')),
    );
    loadInto(activeScheduledTransactions, active$, loader);
  }

  /** Drops the response that is still on its way: the customer looks at another list now. */
  cancelLoad(): void {
    this.state.activeScheduledTransactions.question.unsubscribe();
  }

  /** The bank writes the receipt from the order itself. Its id is not enough: those of the merged bank repeat ours. */
  getStandingOrdersTransactionPdf(body: StandingOrders): Observable<Blob> {
    return this.accountsApi.getStandingordersSchedulePdf({ body });
  }
}

function withStatus(orders: readonly StandingOrders[] = [], status: 'ACTIVE' | 'INACTIVE'): StandingOrders[] {
  return orders.map((order) => Object.assign(order, { status }));
}
