/*
 * Reads one exchange rate as an `Amount`.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { Amount } from '#api/records/common/amount';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** Exchange rates: the units of `fromCurrency` that one `toCurrency` costs. */
@Injectable({ providedIn: 'root' })
export class RatesPrivateApi extends RestApi {
  protected readonly path = '/private/v1/rates';

  /**
   * With SAR as `fromCurrency` and USD as `toCurrency`, a rate of 3.75 means that one dollar costs
   * 3.75 riyals: dollars are multiplied by it to get riyals, and riyals divided.
   */
  getRatesPrivate(options?: ApiCallOptions): Observable<Amount> {
    return this.send('GET', '', options).pipe(map(one(Amount)));
  }
}
