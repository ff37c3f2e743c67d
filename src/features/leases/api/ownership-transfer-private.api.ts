/*
 * Serves the transfer of a car's ownership: lookups by the lease's account index, and a two-phase
 * descriptor for the request itself. The lookups are separate calls that keep no state here, so
 * the caller holds on to whatever it needs for the transfer.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { KeyDescriptionResponse } from '#api/records/common/key-description';
import { FeesDto, OwnTransCheckRest, OwnTransRest } from '#api/records/vehicles/ownership-transfer';
import { type ApiCallOptions, listOf, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** Requests to make a paid-off car the customer's own. */
@Injectable({ providedIn: 'root' })
export class OwnershipTransferPrivateApi extends RestApi {
  protected readonly path = '/private/v1/ownershipTransfer';

  readonly transfers = this.twoPhase(OwnTransRest);

  getPreloadByAccountIndex(options: ApiCallOptions): Observable<OwnTransRest> {
    return this.send('GET', '/preload/{{accountIndex}}', options).pipe(map(one(OwnTransRest)));
  }
  getCheckByAccountIndex(options: ApiCallOptions): Observable<OwnTransCheckRest> {
    return this.send('GET', '/check/{{accountIndex}}', options).pipe(map(one(OwnTransCheckRest)));
  }
  getStatusByAccountIndex(options: ApiCallOptions): Observable<KeyDescriptionResponse[]> {
    // Unlike the status of an early settlement, which is a yes or no, this one is a list of keys
    // with descriptions.
    return this.send('GET', '/status/{{accountIndex}}', options).pipe(map(listOf(KeyDescriptionResponse)));
  }
  getFeesByAccountIndex(options: ApiCallOptions): Observable<FeesDto> {
    return this.send('GET', '/fees/{{accountIndex}}', options).pipe(map(one(FeesDto)));
  }
}
