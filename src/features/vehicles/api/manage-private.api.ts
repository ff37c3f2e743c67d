/*
 * Holds the calls for adding a driver: the fees of a period, a status lookup and the two-phase
 * resource that sends the request. The driver facade quotes the fees first and puts the quote into
 * the request.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { FeeFetchRest, ManageDriverRest } from '#api/records/vehicles/driving-authorisations';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** New drivers of a leased car. */
@Injectable({ providedIn: 'root' })
export class ManagePrivateApi extends RestApi {
  protected readonly path = '/private/v1/manage/driver';

  readonly drivers = this.twoPhase(ManageDriverRest);

  getDriverFeesByAccountIndexAndStartDateAndEndDate(options: ApiCallOptions): Observable<FeeFetchRest> {
    return this.send('GET', '/fees/{{accountIndex}}/{{startDate}}/{{endDate}}', options).pipe(map(one(FeeFetchRest)));
  }
  getDriverStatus(options: ApiCallOptions): Observable<unknown> {
    // No record class is applied, so the JSON goes out as it came and the caller must check its
    // shape.
    return this.send('POST', '/status', options, { search: true }).pipe(map(({ json }) => json));
  }
}
