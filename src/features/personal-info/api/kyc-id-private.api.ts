/*
 * Reads the customer's identity document with one GET and maps the answer to a typed record.
 */
import { Injectable } from '@angular/core';
import { map, Observable } from 'rxjs';

import { KycIdInformation } from '#api/records/personal-info/identity';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** The customer's identity document. */
@Injectable({ providedIn: 'root' })
export class KycIdPrivateApi extends RestApi {
  protected readonly path = '/private/v2/users/kycid_information';

  getKycidInformation(options?: ApiCallOptions): Observable<KycIdInformation> {
    // The suffix is empty because path already names the whole resource.
    return this.send('GET', '', options).pipe(map(one(KycIdInformation)));
  }
}
