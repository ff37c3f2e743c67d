import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { Account } from '#api/records/accounts/account';
import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest, listOf } from '#core/http/json-request';

/** All accounts of the customer, the hidden ones too when asked for. */
@Injectable({ providedIn: 'root' })
export class AccountsAllPrivateApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  getAccountsAllPrivate(options: ApiCallOptions = {}): Observable<Account[]> {
    const request = jsonRequest('GET', `${this.api.prefix}/private/v1/accountsAll`, options);
    return this.connection.request(request).pipe(map(listOf(Account)));
  }
}
