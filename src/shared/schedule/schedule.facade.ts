/*
 * Passes the frequencies for standing orders from the accounts API to the schedule sheet, without
 * changing them or keeping them here.
 */
import { inject, Injectable } from '@angular/core';
import { type Observable } from 'rxjs';

import { StandingOrdersFrequency } from '#api/records/transfers/standing-orders';

import { AccountsPrivateApi } from '../accounts/api/accounts-private.api';

/** What a schedule can be made of. */
@Injectable({ providedIn: 'root' })
export class ScheduleFacade {
  private readonly accountsApi = inject(AccountsPrivateApi);

  loadScheduleFrequencies(): Observable<StandingOrdersFrequency[]> {
    return this.accountsApi.getStandingordersFrequencies();
  }
}
