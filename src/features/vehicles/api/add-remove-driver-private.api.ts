/*
 * Reads and changes the drivers on an account through one REST path. The preload and the list of
 * actions are plain reads, mapped to records, while `changes` is a two-phase resource that a
 * caller runs as a transaction.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { KeyDescriptionResponse } from '#api/records/common/key-description';
import { AddRemoveDriverRest } from '#api/records/vehicles/driving-authorisations';
import { type ApiCallOptions, listOf, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

@Injectable({ providedIn: 'root' })
export class AddRemoveDriverPrivateApi extends RestApi {
  protected readonly path = '/private/v1/addRemoveDriver';

  readonly changes = this.twoPhase(AddRemoveDriverRest);

  getPreloadByAccountIndex(options: ApiCallOptions): Observable<AddRemoveDriverRest> {
    // The caller gives `accountIndex` in `options.params`, as the driver facade does with the
    // selected lease.
    return this.send('GET', '/preload/{{accountIndex}}', options).pipe(map(one(AddRemoveDriverRest)));
  }
  getPreloadRetrieveActions(): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/preload/retrieveActions').pipe(map(listOf(KeyDescriptionResponse)));
  }
}
