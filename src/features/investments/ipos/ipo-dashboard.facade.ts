import { Injectable, signal } from '@angular/core';

import { CustomerFacade } from '#shared/session/customer-facade';

import type { IpoTab } from './ipos.options';

class IpoDashboardState {
  readonly activeTab = signal<string>('SUBSCRIBE' satisfies IpoTab);
}

/** The tab that the IPO dashboard shows, also after a subscription or a sale. */
@Injectable({ providedIn: 'root' })
export class IpoDashboardFacade extends CustomerFacade<IpoDashboardState> {
  constructor() {
    super(() => new IpoDashboardState());
  }

  get activeTab() {
    return this.state.activeTab;
  }
}
