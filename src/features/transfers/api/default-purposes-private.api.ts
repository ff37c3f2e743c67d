/*
 * Fetches a single `Purpose` for the beneficiary whose `beneficiaryId` is in the params: with 7,
 * the path below the class's own is `/7`.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { Purpose } from '#api/records/transfers/purposes';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** What transfers to a beneficiary are usually for. */
@Injectable({ providedIn: 'root' })
export class DefaultPurposesPrivateApi extends RestApi {
  protected readonly path = '/private/v1/default_purposes';

  getDefaultPurposesPrivateByBeneficiaryId(options: ApiCallOptions): Observable<Purpose> {
    return this.send('GET', '/{{beneficiaryId}}', options).pipe(map(one(Purpose)));
  }
}
