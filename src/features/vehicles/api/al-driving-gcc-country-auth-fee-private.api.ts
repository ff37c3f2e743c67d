/*
 * Gets the fee of a driving authorisation in two ways, by POST with the details in the options or
 * by GET with them in the path; both answers become one `FeeFetchRest`.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { FeeFetchRest } from '#api/records/vehicles/driving-authorisations';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

@Injectable({ providedIn: 'root' })
export class AlDrivingGccCountryAuthFeePrivateApi extends RestApi {
  protected readonly path = '/private/v1/alDrivingGccCountryAuthFee';

  postWithPeriod(options: ApiCallOptions): Observable<FeeFetchRest> {
    return this.send('POST', '/withPeriod', options).pipe(map(one(FeeFetchRest)));
  }
  getAlDrivingGccCountryAuthFeePrivateByAccountNumberAndPeriod(options: ApiCallOptions): Observable<FeeFetchRest> {
    // The path goes by `accountNumber`, so params made for the services that take an
    // `accountIndex` do not fit here.
    return this.send('GET', '/{{accountNumber}}/{{period}}', options).pipe(map(one(FeeFetchRest)));
  }
}
