/*
 * Reads and updates takaful contracts under one shared path, to which each method adds its own
 * ending. The two GET calls turn the reply into typed records, while the PATCH calls pass it on as
 * unknown.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { TakafulAccount, TakafulDetailsWithTransactions } from '#api/records/takaful/policies';
import { type ApiCallOptions, listOf, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

@Injectable({ providedIn: 'root' })
export class TakafulPrivateApi extends RestApi {
  protected readonly path = '/private/v1/takaful/contracts';

  getContracts(options?: ApiCallOptions): Observable<TakafulAccount[]> {
    return this.send('GET', '', options).pipe(map(listOf(TakafulAccount)));
  }
  /**
   * The path has an {{id}} placeholder, so options are required here, unlike for the list.
   */
  getContractsById(options: ApiCallOptions): Observable<TakafulDetailsWithTransactions> {
    return this.send('GET', '/{{id}}', options).pipe(map(one(TakafulDetailsWithTransactions)));
  }
  /**
   * Has no id in its path, unlike the visibility update below.
   */
  patchContractsUpdateAccountNickname(options: ApiCallOptions): Observable<unknown> {
    return this.send('PATCH', '/update_account_nickname', options);
  }
  patchContractsUpdateVisibilityById(options: ApiCallOptions): Observable<unknown> {
    return this.send('PATCH', '/{{id}}/update_visibility', options);
  }
}
