/*
 * Offers the calls that carry out a registration with SIMAH and one that reads a list of
 * registrations.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { SemahRegistration } from '#api/records/e-services/semah';
import { type ApiCallOptions, listOf } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** The registration with SIMAH. */
@Injectable({ providedIn: 'root' })
export class SemahRegistrationTransactionPrivateApi extends RestApi {
  protected readonly path = '/private/v1/semahRegistrationTransaction';

  /**
   * The facade spreads this into transactions.run, together with the body and its store.
   */
  readonly registrations = this.twoPhase(SemahRegistration);

  /**
   * The answer is read as a list, not as a single record.
   */
  getAlive(options?: ApiCallOptions): Observable<SemahRegistration[]> {
    return this.send('GET', '/alive', options).pipe(map(listOf(SemahRegistration)));
  }
}
