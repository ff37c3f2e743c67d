/*
 * Talks to the cheque book endpoints: the lists to choose from are plain GET requests whose
 * answers become typed records, while placing an order goes through a two-phase call.
 * ChequeBookFacade joins the lists and runs the order.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { ChequeBookRequest } from '#api/records/accounts/cheque-books';
import { KeyDescriptionResponse } from '#api/records/common/key-description';
import { type ApiCallOptions, listOf } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** Orders of cheque books, and what can be chosen for them. */
@Injectable({ providedIn: 'root' })
export class ChequebooksPrivateApi extends RestApi {
  protected readonly path = '/private/v1/chequebooks';

  /**
   * Not a request yet: ChequeBookFacade spreads this into TransactionalUtil.run together with the
   * body and the store.
   */
  readonly orders = this.twoPhase(ChequeBookRequest);

  /**
   * Gives order records, whereas the three lists below give pairs of key and description.
   */
  getAlive(options?: ApiCallOptions): Observable<ChequeBookRequest[]> {
    return this.send('GET', '/alive', options).pipe(map(listOf(ChequeBookRequest)));
  }
  getBranches(options?: ApiCallOptions): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/branches', options).pipe(map(listOf(KeyDescriptionResponse)));
  }
  getTypes(options?: ApiCallOptions): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/types', options).pipe(map(listOf(KeyDescriptionResponse)));
  }
  getReissues(options?: ApiCallOptions): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/reissues', options).pipe(map(listOf(KeyDescriptionResponse)));
  }
}
