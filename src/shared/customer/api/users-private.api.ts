import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { StatementSettings } from '#api/records/accounts/statements';
import { DeliveryAddress } from '#api/records/credit-cards/delivery';
import { NationalAddress, NationalAddressODS } from '#api/records/personal-info/addresses';
import type { ApiCallOptions } from '#core/http/json-request';
import type { Response } from '#core/http/response';
import { RestApi } from '#core/http/rest-api';

/** What the bank keeps about a customer. Who has logged in is asked by the login itself. */
@Injectable({ providedIn: 'root' })
export class UsersPrivateApi extends RestApi {
  protected readonly path = '/private/v1/users';

  /** How the customer gets statements. */
  getStatements(options?: ApiCallOptions): Observable<StatementSettings> {
    return this.send('GET', '/statements', options).pipe(map(({ json }) => new StatementSettings(json)));
  }

  /** Where cards and papers go. */
  getDeliveryAddress(options?: ApiCallOptions): Observable<DeliveryAddress> {
    return this.send('GET', '/delivery_address', options).pipe(map(({ json }) => new DeliveryAddress(json)));
  }
  putDeliveryAddress(options: ApiCallOptions): Observable<Response> {
    return this.send('PUT', '/delivery_address', options);
  }

  /** The address that the national address service knows. */
  getNationalAddressOds(options?: ApiCallOptions): Observable<NationalAddressODS> {
    return this.send('GET', '/national_address/ods', options).pipe(map(({ json }) => new NationalAddressODS(json)));
  }
  postNationalAddress(options: ApiCallOptions): Observable<NationalAddress> {
    return this.send('POST', '/national_address', options).pipe(map(({ json }) => new NationalAddress(json)));
  }
}
