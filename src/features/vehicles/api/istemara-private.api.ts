/*
 * Serves the renewal of a driver's authorisation: the preload, the fees of a period, the branches
 * and delivery methods to choose from, and the transaction. The driver facade reads the preload
 * and the fees through it and then spreads `renewals` into a transaction with the request as its
 * body.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { KeyDescriptionResponse } from '#api/records/common/key-description';
import { FeeFetchRest } from '#api/records/vehicles/driving-authorisations';
import { IstemaraRest } from '#api/records/vehicles/registration';
import { type ApiCallOptions, listOf, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** Despite its name, version 1 renews a driver's local authorisation. The car's registration is version 2. */
@Injectable({ providedIn: 'root' })
export class IstemaraPrivateApi extends RestApi {
  protected readonly path = '/private/v1/istemara';

  /**
   * Version 2 uses the same `IstemaraRest` class for its own resource, so a change to that record
   * touches both services.
   */
  readonly renewals = this.twoPhase(IstemaraRest);

  getPreloadByAccountIndex(options: ApiCallOptions): Observable<IstemaraRest> {
    return this.send('GET', '/preload/{{accountIndex}}', options).pipe(map(one(IstemaraRest)));
  }
  getFeesByAccountIndexAndStartDateAndEndDate(options: ApiCallOptions): Observable<FeeFetchRest> {
    // Both dates are path segments, so neither may be missing. The driver facade writes them with
    // `writeBankDay`.
    return this.send('GET', '/fees/{{accountIndex}}/{{startDate}}/{{endDate}}', options).pipe(map(one(FeeFetchRest)));
  }
  getPreloadRetrieveBranches(): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/preload/retrieveBranches').pipe(map(listOf(KeyDescriptionResponse)));
  }
  getPreloadRetrieveDeliveryMethods(): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/preload/retrieveDeliveryMethods').pipe(map(listOf(KeyDescriptionResponse)));
  }
}
