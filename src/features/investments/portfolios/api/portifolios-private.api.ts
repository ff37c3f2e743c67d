/*
 * Wraps the bank's portfolio endpoints in typed calls. Each class sets a base path, and its
 * methods add the rest and, for reads, map the answer to record classes. The two versions live
 * apart because a class has one base path.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { Account } from '#api/records/accounts/account';
import { NewPortfolioRest, PortfolioDetailsRest } from '#api/records/investments/funds';
import { type ApiCallOptions, listOf, one } from '#core/http/json-request';
import type { Response } from '#core/http/response';
import { RestApi } from '#core/http/rest-api';

/** The customer's share portfolios. */
@Injectable({ providedIn: 'root' })
export class PortifoliosPrivateApi extends RestApi {
  protected readonly path = '/private/v1/portifolios';

  /**
   * The one call here whose options may be left out, since its address has no placeholder to fill.
   */
  getPortifoliosPrivate(options?: ApiCallOptions): Observable<Account[]> {
    return this.send('GET', '', options).pipe(map(listOf(Account)));
  }
  /**
   * The id placeholder is filled from the params in the options, so callers must pass one.
   */
  getPortifoliosPrivateById(options: ApiCallOptions): Observable<PortfolioDetailsRest[]> {
    return this.send('GET', '/{{id}}', options).pipe(map(listOf(PortfolioDetailsRest)));
  }
  patchUpdateAccountNickname(options: ApiCallOptions): Observable<Response> {
    return this.send('PATCH', '/update_account_nickname', options);
  }
  patchUpdateVisibilityById(options: ApiCallOptions): Observable<Response> {
    return this.send('PATCH', '/{{id}}/update_visibility', options);
  }
}

/** What one portfolio holds. */
@Injectable({ providedIn: 'root' })
export class PortifoliosV2PrivateApi extends RestApi {
  protected readonly path = '/private/v2/portifolios';

  /**
   * Maps to a single record, where the first version's call by id maps to a list.
   */
  getPortifoliosV2PrivateById(options: ApiCallOptions): Observable<NewPortfolioRest> {
    return this.send('GET', '/{{id}}', options).pipe(map(one(NewPortfolioRest)));
  }
}
