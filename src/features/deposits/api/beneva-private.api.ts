/*
 * Reads the customer's Beneva accounts and sends changes to them. Each method hands a verb and a
 * path suffix to the inherited `send`; the list is turned into records, while the two PATCH calls
 * give back the plain response.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { BenevaAccountDetails } from '#api/records/accounts/opening';
import { type ApiCallOptions, listOf } from '#core/http/json-request';
import type { Response } from '#core/http/response';
import { RestApi } from '#core/http/rest-api';

/** Deposits whose profit goes to charity. */
@Injectable({ providedIn: 'root' })
export class BenevaPrivateApi extends RestApi {
  protected readonly path = '/private/v1/benevaAccounts';

  getBenevaAccountsPrivate(options?: ApiCallOptions): Observable<BenevaAccountDetails[]> {
    return this.send('GET', '', options).pipe(map(listOf(BenevaAccountDetails)));
  }
  patchUpdateAccountNickname(options: ApiCallOptions): Observable<Response> {
    return this.send('PATCH', '/update_account_nickname', options);
  }
  /**
   * The `{{id}}` in the path stands for a value that the caller has to pass in the options.
   */
  patchUpdateVisibilityById(options: ApiCallOptions): Observable<Response> {
    return this.send('PATCH', '/{{id}}/update_visibility', options);
  }
}
