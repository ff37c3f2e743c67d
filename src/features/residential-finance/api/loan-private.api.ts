import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { LoanAccount } from '#api/records/personal-finance/loans';
import { type ApiCallOptions, listOf } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** The customer's loans of every type. */
@Injectable({ providedIn: 'root' })
export class LoanPrivateApi extends RestApi {
  protected readonly path = '/private/v1/loans';

  getLoans(options?: ApiCallOptions): Observable<LoanAccount[]> {
    return this.send('GET', '', options).pipe(map(listOf(LoanAccount)));
  }
}
