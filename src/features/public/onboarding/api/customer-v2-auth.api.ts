import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { CustomerKYCInformationDto } from '#api/records/personal-info/kyc';
import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest } from '#core/http/json-request';

/** Brings what the bank knows about such a customer up to date. */
@Injectable({ providedIn: 'root' })
export class CustomerV2AuthApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  postUpdate(options: ApiCallOptions): Observable<CustomerKYCInformationDto> {
    const request = jsonRequest('POST', `${this.api.prefix}/auth/v2/customer/update`, options, { charset: true });
    return this.connection.request(request).pipe(map(({ json }) => new CustomerKYCInformationDto(json)));
  }
}
