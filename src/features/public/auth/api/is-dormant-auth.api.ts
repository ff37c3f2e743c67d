import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import type { ApiCallOptions } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

@Injectable({ providedIn: 'root' })
export class IsDormantAuthApi extends RestApi {
  protected readonly path = '/auth/v1/is_dormant';

  /** Whether the customer has not used the bank for so long that the accounts must be woken first. */
  getIsDormantAuth(options?: ApiCallOptions): Observable<unknown> {
    return this.send('GET', '', options).pipe(map(({ json }) => json));
  }
}
