/*
 * Builds the HTTP calls that concern gold apart from trades, all of them below one base path. A
 * method names a verb and a path and leaves the sending to the base class. Where a record class is
 * given, the answer is mapped to it by one or listOf, while the cancel request passes the plain
 * Response on.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { KeyDescriptionResponse } from '#api/records/common/key-description';
import { CollectingGoldTransaction, FeeType, GoldBranch } from '#api/records/gold/collection';
import { type ApiCallOptions, listOf, one } from '#core/http/json-request';
import type { Response } from '#core/http/response';
import { RestApi } from '#core/http/rest-api';

/** What the bank offers around gold, apart from trading it. */
@Injectable({ providedIn: 'root' })
export class GoldPrivateApi extends RestApi {
  protected readonly path = '/private/v1/gold';

  /**
   * The collect facade spreads this into a transaction run and also asks it for the receipt.
   */
  readonly collections = this.twoPhase(CollectingGoldTransaction);
  getGoldPrivateById(options: ApiCallOptions): Observable<CollectingGoldTransaction> {
    return this.send('GET', '/{{id}}', options).pipe(map(one(CollectingGoldTransaction)));
  }
  getBranches(options?: ApiCallOptions): Observable<GoldBranch[]> {
    return this.send('GET', '/branches', options).pipe(map(listOf(GoldBranch)));
  }
  /**
   * The caller supplies both placeholders in options.params: id 3 and weight 1000 ask for
   * /3/fee/1000 below the base path.
   */
  getFeeByIdAndWeight(options: ApiCallOptions): Observable<FeeType> {
    return this.send('GET', '/{{id}}/fee/{{weight}}', options).pipe(map(one(FeeType)));
  }
  postCancelRequest(options?: ApiCallOptions): Observable<Response> {
    return this.send('POST', '/cancelRequest', options);
  }
  /** What customers open a gold account for. */
  getReasons(options?: ApiCallOptions): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/reasons', options).pipe(map(listOf(KeyDescriptionResponse)));
  }
}
