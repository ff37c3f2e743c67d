import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { CustomerKYCInformationDto } from '#api/records/personal-info/kyc';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** What the bank knows about a customer who cannot log in yet. */
@Injectable({ providedIn: 'root' })
export class CustomerAuthApi extends RestApi {
  protected readonly path = '/auth/v1/customer';

  getData(options?: ApiCallOptions): Observable<CustomerKYCInformationDto> {
    return this.send('GET', '/data', options).pipe(map(one(CustomerKYCInformationDto)));
  }
}

/** Brings what the bank knows about such a customer up to date. */
@Injectable({ providedIn: 'root' })
export class CustomerV2AuthApi extends RestApi {
  protected readonly path = '/auth/v2/customer';

  postUpdate(options: ApiCallOptions): Observable<CustomerKYCInformationDto> {
    return this.send('POST', '/update', options, { charset: true }).pipe(map(one(CustomerKYCInformationDto)));
  }
}
