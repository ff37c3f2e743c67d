/*
 * Asks for the fees of a transfer by posting its details to the path of its kind: `int`, `ips` or
 * `local`. The answer is a list of `DatedFee` in each case, so a caller that needs one figure has
 * to choose an entry.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { DatedFee } from '#api/records/transfers/fees';
import { type ApiCallOptions, listOf } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** What a transfer costs. */
@Injectable({ providedIn: 'root' })
export class FeePrivateApi extends RestApi {
  protected readonly path = '/private/v1/fee';

  postInt(options: ApiCallOptions): Observable<DatedFee[]> {
    return this.send('POST', '/int', options).pipe(map(listOf(DatedFee)));
  }
  postIps(options: ApiCallOptions): Observable<DatedFee[]> {
    return this.send('POST', '/ips', options).pipe(map(listOf(DatedFee)));
  }
  postLocal(options: ApiCallOptions): Observable<DatedFee[]> {
    return this.send('POST', '/local', options).pipe(map(listOf(DatedFee)));
  }
}
