import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { CustomerKYCInformationDto } from '#api/records/personal-info/kyc';
import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest } from '#core/http/json-request';

/** What the bank knows about a customer who cannot log in yet. */
@Injectable({ providedIn: 'root' })
export class CustomerAuthApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  getData(options?: ApiCallOptions): Observable<CustomerKYCInformationDto> {
    const request = jsonRequest('GET', `${this.api.prefix}/auth/v1/customer/data`, options);
    return this.connection.request(request).pipe(map(({ json }) => new CustomerKYCInformationDto(json)));
  }
}
