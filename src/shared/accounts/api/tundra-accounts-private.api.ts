/*
 * Fetches the accounts held at the merged bank from a separate base path, but maps them to the
 * same Account records as the customer's other accounts, so both lists share one type.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { Account } from '#api/records/accounts/account';
import { type ApiCallOptions, listOf } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** The accounts that a customer has at the merged bank. */
@Injectable({ providedIn: 'root' })
export class TundraAccountsPrivateApi extends RestApi {
  protected readonly path = '/private/v1/tundra_accounts';

  getTundraAccountsPrivate(options?: ApiCallOptions): Observable<Account[]> {
    return this.send('GET', '', options).pipe(map(listOf(Account)));
  }
}
