import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { SARIECancellationRequest } from '#api/records/transfers/cancellations';
import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest } from '#core/http/json-request';
import type { RequestMethod } from '#core/http/request';

/** Requests to call back money that is on its way to another bank in the country. */
@Injectable({ providedIn: 'root' })
export class SariePrivateApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  postCancellations(options: ApiCallOptions): Observable<SARIECancellationRequest> {
    return this.ask('POST', '', options);
  }
  patchCancellationsById(options: ApiCallOptions): Observable<SARIECancellationRequest> {
    return this.ask('PATCH', '/{{id}}', options);
  }
  getCancellationsById(options: ApiCallOptions): Observable<SARIECancellationRequest> {
    return this.ask('GET', '/{{id}}', options);
  }

  private ask(method: RequestMethod, path: string, options: ApiCallOptions): Observable<SARIECancellationRequest> {
    const request = jsonRequest(method, `${this.api.prefix}/private/v1/sarie/cancellations${path}`, options);
    return this.connection.request(request).pipe(map(({ json }) => new SARIECancellationRequest(json)));
  }
}
