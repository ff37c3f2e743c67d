/*
 * Fetches the answer as bare JSON and leaves its type unknown, so callers must check the value;
 * ActivateAccountFacade accepts only a literal true.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { type ApiCallOptions } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** Whether the customer holds products of the bank. */
@Injectable({ providedIn: 'root' })
export class HasORLAProductsPrivateApi extends RestApi {
  protected readonly path = '/private/v1/hasORLAProducts';

  getHasORLAProductsPrivate(options?: ApiCallOptions): Observable<unknown> {
    return this.send('GET', '', options).pipe(map(({ json }) => json));
  }
}
