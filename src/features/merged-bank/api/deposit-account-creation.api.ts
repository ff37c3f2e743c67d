/*
 * Posts the creation request to the base path itself and reads the answer as a single record of
 * the same type that the request body has, so ActivateAccountFacade can store it as the account.
 */
import { Injectable } from '@angular/core';
import { map, Observable } from 'rxjs';

import { DepositAccountCreationRequest } from '#api/records/deposits/deposit-accounts';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** Opens a customer's first account. */
@Injectable({ providedIn: 'root' })
export class DepositAccountCreationAuthApi extends RestApi {
  protected readonly path = '/private/v2/deposit_accounts';

  postDepositAccountCreationV2Private(options: ApiCallOptions): Observable<DepositAccountCreationRequest> {
    return this.send('POST', '', options).pipe(map(one(DepositAccountCreationRequest)));
  }
}
