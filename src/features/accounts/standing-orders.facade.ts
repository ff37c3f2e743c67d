import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import type { StandingOrders } from '#api/records/transfers/standing-orders';
import { AccountsV3PrivateApi } from '#features/transfers/api/accounts-v3-private.api';
import { AccountsPrivateApi } from '#shared/accounts/api/accounts-private.api';
import { CustomerFacade } from '#shared/session/customer-facade';

class StandingOrdersState {
  selectedScheduledTransaction?: StandingOrders;
}

/** The standing orders of an account, and their receipts. */
@Injectable({ providedIn: 'root' })
export class StandingOrdersFacade extends CustomerFacade<StandingOrdersState> {
  private readonly accountsApi = inject(AccountsPrivateApi);
  private readonly accountsV3Api = inject(AccountsV3PrivateApi);

  constructor() {
    super(() => new StandingOrdersState());
  }

  get selectedScheduledTransaction(): StandingOrders | undefined {
    return this.state.selectedScheduledTransaction;
  }
  set selectedScheduledTransaction(order: StandingOrders | undefined) {
    this.state.selectedScheduledTransaction = order;
  }

  /** They come all at once. The inactive ones are those of the merged bank that the customer has not taken over yet. */
  getActiveScheduledTransactions(id: number): Observable<{ active: StandingOrders[]; inactive: StandingOrders[] }> {
    return this.accountsV3Api.getStandingordersById({ params: { id } }).pipe(
      map(({ active, tundraInactive }) => ({
        active: withStatus(active, 'ACTIVE'),
        inactive: withStatus(tundraInactive, 'INACTIVE'),
      })),
    );
  }

  /** The bank writes the receipt from the order itself. Its id is not enough: those of the merged bank repeat ours. */
  getStandingOrdersTransactionPdf(body: StandingOrders): Observable<Blob> {
    return this.accountsApi.getStandingordersSchedulePdf({ body });
  }
}

function withStatus(orders: readonly StandingOrders[] = [], status: 'ACTIVE' | 'INACTIVE'): StandingOrders[] {
  return orders.map((order) => Object.assign(order, { status }));
}
