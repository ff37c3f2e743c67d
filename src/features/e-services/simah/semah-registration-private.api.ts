/*
 * Fetches the customer's registration record for SIMAH, which the facade uses both to fill the
 * page and to see whether a registration exists.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { SemahRegistration } from '#api/records/e-services/semah';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** What the bank would register with SIMAH, or has registered. */
@Injectable({ providedIn: 'root' })
export class SemahRegistrationPrivateApi extends RestApi {
  protected readonly path = '/private/v1/semahRegistration';

  /**
   * The empty suffix means that the request goes to path itself.
   */
  getSemahRegistrationPrivate(options?: ApiCallOptions): Observable<SemahRegistration> {
    return this.send('GET', '', options).pipe(map(one(SemahRegistration)));
  }
}
