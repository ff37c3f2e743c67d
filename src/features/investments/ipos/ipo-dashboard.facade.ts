import { inject, Injectable, signal } from '@angular/core';
import type { Observable } from 'rxjs';

import type { IpoCompanyInfoResponse } from '#api/records/investments/ipos';
import { CustomerFacade } from '#shared/session/customer-facade';

import { IposPrivateApi } from './api/ipos-private.api';
import type { IpoTab } from './ipos.options';

class IpoDashboardState {
  readonly activeTab = signal<string>('SUBSCRIBE' satisfies IpoTab);
}

/** The tab that the IPO dashboard shows, also after a subscription or a sale. */
@Injectable({ providedIn: 'root' })
export class IpoDashboardFacade extends CustomerFacade<IpoDashboardState> {
  private readonly iposApi = inject(IposPrivateApi);

  constructor() {
    super(() => new IpoDashboardState());
  }

  get activeTab() {
    return this.state.activeTab;
  }

  getCapitalIncreases(): Observable<IpoCompanyInfoResponse[]> {
    return this.iposApi.getCapitalIncrease();
  }
}
