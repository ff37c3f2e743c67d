import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { SWIFTCancellationRequest } from '#api/records/transfers/cancellations';
import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest } from '#core/http/json-request';
import type { RequestMethod } from '#core/http/request';

/** Requests to call back money that is on its way to a bank abroad. */
@Injectable({ providedIn: 'root' })
export class SwiftPrivateApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  postCancellations(options: ApiCallOptions): Observable<SWIFTCancellationRequest> {
    return this.ask('POST', '', options);
  }
  patchCancellationsById(options: ApiCallOptions): Observable<SWIFTCancellationRequest> {
    return this.ask('PATCH', '/{{id}}', options);
  }
  getCancellationsById(options: ApiCallOptions): Observable<SWIFTCancellationRequest> {
    return this.ask('GET', '/{{id}}', options);
  }

  private ask(method: RequestMethod, path: string, options: ApiCallOptions): Observable<SWIFTCancellationRequest> {
    const request = jsonRequest(method, `${this.api.prefix}/private/v1/swift/cancellations${path}`, options);
    return this.connection.request(request).pipe(map(({ json }) => new SWIFTCancellationRequest(json)));
  }
}
