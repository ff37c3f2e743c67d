/*
 * Reads one list of codes with texts from a public path; `ReferenceLists.getPaymentMethod` asks
 * for it and hands it on under its loader.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { KeyDescriptionResponse } from '#api/records/common/key-description';
import { type ApiCallOptions, listOf } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** The ways in which people get their income. */
@Injectable({ providedIn: 'root' })
export class MonthlyIncomePaymentMethodPublicApi extends RestApi {
  protected readonly path = '/public/v1/monthly_income_payment_method';

  getMonthlyIncomePaymentMethodPublic(options?: ApiCallOptions): Observable<KeyDescriptionResponse[]> {
    // The empty segment means that the list sits at `path` itself.
    return this.send('GET', '', options).pipe(map(listOf(KeyDescriptionResponse)));
  }
}
