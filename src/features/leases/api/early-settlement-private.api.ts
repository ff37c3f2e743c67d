/*
 * Covers an early settlement from the first check to the hand-in of documents. The GET requests
 * look things up by the lease's account index, and two of them boil down to a yes or no. The
 * settlement itself goes through the two-phase descriptor, which the facade spreads into its
 * transaction call together with a body and a store.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { EarlySettlementCheckRest, LeaseEarlySettlement } from '#api/records/leases/settlement';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/**
 * Strict on purpose of the type: the text "true", the number 1 or a missing body count as no.
 */
const isYes = ({ json }: { json?: unknown }) => json === true;

/** Early settlements of leases, and the quotes of those who pay through Sadad. */
@Injectable({ providedIn: 'root' })
export class EarlySettlementPrivateApi extends RestApi {
  protected readonly path = '/private/v1/earlySettlement';

  readonly settlements = this.twoPhase(LeaseEarlySettlement);

  getCheckByAccountIndex(options: ApiCallOptions): Observable<EarlySettlementCheckRest> {
    return this.send('GET', '/check/{{accountIndex}}', options).pipe(map(one(EarlySettlementCheckRest)));
  }
  getPreloadByAccountIndex(options: ApiCallOptions): Observable<LeaseEarlySettlement> {
    return this.send('GET', '/preload/{{accountIndex}}', options).pipe(map(one(LeaseEarlySettlement)));
  }
  getStatusByAccountIndex(options: ApiCallOptions): Observable<boolean> {
    return this.send('GET', '/status/{{accountIndex}}', options).pipe(map(isYes));
  }
  getPaymentByAccountIndex(options: ApiCallOptions): Observable<boolean> {
    return this.send('GET', '/payment/{{accountIndex}}', options).pipe(map(isYes));
  }
  postDocumentsById(options: ApiCallOptions): Observable<LeaseEarlySettlement> {
    // The id is that of the settlement record, not the account index which the GET requests take.
    return this.send('POST', '/{{id}}/documents', options).pipe(map(one(LeaseEarlySettlement)));
  }
}
