import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { Account } from '#api/records/accounts/account';
import { type ApiCallOptions, listOf } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** The customer's car leases. */
@Injectable({ providedIn: 'root' })
export class AutoLeasingsPrivateApi extends RestApi {
  protected readonly path = '/private/v1/autoLeasings';

  getAutoLeasings(options?: ApiCallOptions): Observable<Account[]> {
    return this.send('GET', '', options).pipe(map(listOf(Account)));
  }
}
