import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { TermsResponse } from '#api/records/common/terms';
import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest } from '#core/http/json-request';

/** Where the bank keeps its terms and conditions. */
@Injectable({ providedIn: 'root' })
export class TermsPublicApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  /** The body is a `TermsRequest`. */
  postTermsPublic(options: ApiCallOptions): Observable<TermsResponse> {
    const request = jsonRequest('POST', `${this.api.prefix}/public/v1/terms`, options);
    return this.connection.request(request).pipe(map(({ json }) => new TermsResponse(json)));
  }
}
