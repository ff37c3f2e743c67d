/*
 * Sends the requests about a car's drivers. The paths carry no ids, so the options have to say who
 * and what is meant. Managing and removing return the raw JSON as `unknown`, which callers must
 * narrow before use; the payment is turned into a record.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { AddDriverRest } from '#api/records/vehicles/driving-authorisations';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

@Injectable({ providedIn: 'root' })
export class ManageDriverPrivateApi extends RestApi {
  protected readonly path = '/private/v1/manageDriver';

  postManage(options: ApiCallOptions): Observable<unknown> {
    return this.send('POST', '/manage', options).pipe(map(({ json }) => json));
  }
  postPayLoan(options: ApiCallOptions): Observable<AddDriverRest> {
    return this.send('POST', '/payLoan', options).pipe(map(one(AddDriverRest)));
  }
  deleteRemove(options: ApiCallOptions): Observable<unknown> {
    return this.send('DELETE', '/remove', options).pipe(map(({ json }) => json));
  }
}
