/*
 * Fetches the customer's accounts with a single GET on its own base path and turns the JSON list
 * into Account records; filters such as hidden accounts must come in through the options.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { Account } from '#api/records/accounts/account';
import { type ApiCallOptions, listOf } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** All accounts of the customer, the hidden ones too on request. */
@Injectable({ providedIn: 'root' })
export class AccountsAllPrivateApi extends RestApi {
  protected readonly path = '/private/v1/accountsAll';

  getAccountsAllPrivate(options?: ApiCallOptions): Observable<Account[]> {
    return this.send('GET', '', options).pipe(map(listOf(Account)));
  }
}
