import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { KeyDescriptionResponse } from '#api/records/common/key-description';
import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest, listOf } from '#core/http/json-request';

/** The ways in which people get their income. */
@Injectable({ providedIn: 'root' })
export class MonthlyIncomePaymentMethodPublicApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  getMonthlyIncomePaymentMethodPublic(options?: ApiCallOptions): Observable<KeyDescriptionResponse[]> {
    const request = jsonRequest('GET', `${this.api.prefix}/public/v1/monthly_income_payment_method`, options);
    return this.connection.request(request).pipe(map(listOf(KeyDescriptionResponse)));
  }
}
