import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { TermsResponse } from '#api/records/common/terms';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** Where the bank keeps its terms and conditions. */
@Injectable({ providedIn: 'root' })
export class TermsPublicApi extends RestApi {
  protected readonly path = '/public/v1/terms';

  /** The body is a `TermsRequest`. */
  postTermsPublic(options: ApiCallOptions): Observable<TermsResponse> {
    return this.send('POST', '', options).pipe(map(one(TermsResponse)));
  }
}
