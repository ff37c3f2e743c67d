import { Injectable } from '@angular/core';
import { RestApi } from '#core/http/rest-api';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { Observable, map } from 'rxjs';
import { KycIdInformation } from '#api/records/personal-info/identity';

/** The customer's identity document. */
@Injectable({ providedIn: 'root' })
export class KycIdPrivateApi extends RestApi {
  protected readonly path = '/private/v2/users/kycid_information';

  getKycidInformation(options?: ApiCallOptions): Observable<KycIdInformation> {
    return this.send('GET', '', options).pipe(map(one(KycIdInformation)));
  }
}
