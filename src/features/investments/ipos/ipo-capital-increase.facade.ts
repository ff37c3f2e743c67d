/*
 * Passes the list of companies that are raising capital from the API to its caller and keeps no
 * state of its own, so the caller has to hold on to the result.
 */
import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';

import type { IpoCompanyInfoResponse } from '#api/records/investments/ipos';

import { IposPrivateApi } from './api/ipos-private.api';

/** The companies that are raising their capital. */
@Injectable({ providedIn: 'root' })
export class IpoCapitalIncreaseFacade {
  private readonly iposApi = inject(IposPrivateApi);

  loadData(): Observable<IpoCompanyInfoResponse[]> {
    return this.iposApi.getCapitalIncrease();
  }
}
