import { Injectable } from '@angular/core';

import type { StandingOrders } from '#api/records/transfers/standing-orders';
import { resetOnLogout } from '#shared/session/session-end';

/** A standing order of the merged bank that the customer takes over. */
@Injectable({ providedIn: 'root' })
export class TundraStandingOrdersFacade {
  /** Set by the screen that starts the journey. */
  selectedStandingOrder?: StandingOrders;

  constructor() {
    resetOnLogout(() => this.reset());
  }

  reset(): void {
    this.selectedStandingOrder = undefined;
  }
}
