import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { Beneficiary } from '#api/records/transfers/beneficiary';
import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest, listOf } from '#core/http/json-request';

/** The people and companies that the customer sends money to. */
@Injectable({ providedIn: 'root' })
export class BeneficiariesPrivateApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  getBeneficiariesPrivateByType(options: ApiCallOptions): Observable<Beneficiary[]> {
    const request = jsonRequest('GET', `${this.api.prefix}/private/v1/beneficiaries/{{type}}`, options);
    return this.connection.request(request).pipe(map(listOf(Beneficiary)));
  }

  /** Those at other banks, in the country and abroad. */
  getSariswift(options: ApiCallOptions = {}): Observable<Beneficiary[]> {
    const request = jsonRequest('GET', `${this.api.prefix}/private/v1/beneficiaries/sariswift`, options);
    return this.connection.request(request).pipe(map(listOf(Beneficiary)));
  }
}
