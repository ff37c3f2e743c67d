import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { StandingOrdersCancel } from '#api/records/transfers/standing-orders';
import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest } from '#core/http/json-request';
import type { RequestMethod } from '#core/http/request';

/** Requests to delete standing orders. */
@Injectable({ providedIn: 'root' })
export class StandingordersV2PrivateApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  postCancel(options: ApiCallOptions): Observable<StandingOrdersCancel> {
    return this.ask('POST', '', options);
  }
  patchCancelById(options: ApiCallOptions): Observable<StandingOrdersCancel> {
    return this.ask('PATCH', '/{{id}}', options);
  }
  getCancelById(options: ApiCallOptions): Observable<StandingOrdersCancel> {
    return this.ask('GET', '/{{id}}', options);
  }

  private ask(method: RequestMethod, path: string, options: ApiCallOptions): Observable<StandingOrdersCancel> {
    const request = jsonRequest(method, `${this.api.prefix}/private/v2/standingorders/cancel${path}`, options);
    return this.connection.request(request).pipe(map(({ json }) => new StandingOrdersCancel(json)));
  }
}
