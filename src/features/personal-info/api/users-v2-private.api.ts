/*
 * Covers the identity document, the FATCA update and a general information update below the second
 * version of the users path.
 */
import { Injectable } from '@angular/core';
import { map, Observable } from 'rxjs';

import { CustomerFATCADetailsv } from '#api/records/personal-info/fatca';
import { KycIdInformation } from '#api/records/personal-info/identity';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** The second version of what the bank keeps about a customer. */
@Injectable({ providedIn: 'root' })
export class UsersV2PrivateApi extends RestApi {
  protected readonly path = '/private/v2/users';

  /**
   * Adds its suffix to the path above, which must be initialised first if the call reads it at
   * once.
   */
  readonly fatcaUpdates = this.twoPhase(CustomerFATCADetailsv, '/fatca/update');

  getKycidInformation(options?: ApiCallOptions): Observable<KycIdInformation> {
    return this.send('GET', '/kycid_information', options).pipe(map(one(KycIdInformation)));
  }
  postInformationUpdate(options: ApiCallOptions): Observable<unknown> {
    // The answer stays unknown, so callers must narrow it before reading fields.
    return this.send('POST', '/information/update', options).pipe(map(({ json }) => json));
  }
}
