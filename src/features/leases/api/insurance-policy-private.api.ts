/*
 * Fetches one insurance policy by the id in the caller's options and turns the JSON into a record;
 * a call without that id leaves the path's placeholder without a value.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { InsurancePolicyDetailsRest } from '#api/records/vehicles/insurance';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

@Injectable({ providedIn: 'root' })
export class InsurancePolicyPrivateApi extends RestApi {
  protected readonly path = '/private/v1/insurancePolicy';

  getInsurancePolicyPrivateById(options: ApiCallOptions): Observable<InsurancePolicyDetailsRest> {
    return this.send('GET', '/{{id}}', options).pipe(map(one(InsurancePolicyDetailsRest)));
  }
}
