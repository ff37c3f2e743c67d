import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { Account } from '#api/records/accounts/account';
import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest, listOf } from '#core/http/json-request';

/** The accounts that a customer has at the merged bank. */
@Injectable({ providedIn: 'root' })
export class TundraAccountsPrivateApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  getTundraAccountsPrivate(options: ApiCallOptions = {}): Observable<Account[]> {
    const request = jsonRequest('GET', `${this.api.prefix}/private/v1/tundra_accounts`, options);
    return this.connection.request(request).pipe(map(listOf(Account)));
  }
}
