/*
 * Reads the customer's time deposits with one GET on the base path itself, and turns the answer
 * into a list of TimeDepositDetails records before a caller sees it.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { TimeDepositDetails } from '#api/records/deposits/time-deposits';
import { type ApiCallOptions, listOf } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** Money that the customer has placed for a fixed time. */
@Injectable({ providedIn: 'root' })
export class TimeDepositsPrivateApi extends RestApi {
  protected readonly path = '/private/v1/timeDeposits';

  getTimeDepositsPrivate(options?: ApiCallOptions): Observable<TimeDepositDetails[]> {
    return this.send('GET', '', options).pipe(map(listOf(TimeDepositDetails)));
  }
}
