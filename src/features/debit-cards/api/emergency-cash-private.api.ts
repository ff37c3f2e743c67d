/*
 * Calls the bank's service for cash without a card: whether the customer is registered, what is
 * pending, the withdrawal itself in two phases, and its cancellation.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { EmergencyCash, EmergencyCashPendingAnswer } from '#api/records/debit-cards/emergency-cash';
import { type ApiCallOptions, one } from '#core/http/json-request';
import type { Response } from '#core/http/response';
import { RestApi } from '#core/http/rest-api';

/** Cash from an ATM without a card. */
@Injectable({ providedIn: 'root' })
export class EmergencyCashPrivateApi extends RestApi {
  protected readonly path = '/private/v1/emergencyCash';

  /**
   * Declared with canRead off, unlike the other two-phase services of these features.
   */
  readonly withdrawals = this.twoPhase(EmergencyCash, '', { canRead: false });

  /** Whether the customer has signed up for it. */
  getRegistered(options?: ApiCallOptions): Observable<boolean> {
    // Only a literal true counts, so null, an object or the text "true" all mean not registered.
    return this.send('GET', '/registered', options).pipe(map(({ json }) => json === true));
  }
  getPending(options?: ApiCallOptions): Observable<EmergencyCashPendingAnswer> {
    return this.send('GET', '/pending', options).pipe(map(one(EmergencyCashPendingAnswer)));
  }
  /**
   * Hands back the response as it came, without making a record of it.
   */
  postCancelRequest(options?: ApiCallOptions): Observable<Response> {
    return this.send('POST', '/cancel', options);
  }
}
