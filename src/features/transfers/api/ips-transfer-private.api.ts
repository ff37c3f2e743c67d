/*
 * Asks whether a transfer can go as an instant payment, and reads or changes the maximum limit for
 * such payments. The two availability checks share one answer type, as do the two limit calls, so
 * callers can treat each pair alike.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { DescribeTheUserAndGlobalParamsIpsLimits } from '#api/records/transfers/limits';
import { LocalTransferTypeRest } from '#api/records/transfers/transfer';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** Whether a transfer can go as an instant payment, and up to which amount. */
@Injectable({ providedIn: 'root' })
export class IpsTransferPrivateApi extends RestApi {
  protected readonly path = '/private/v1/ipsTransfer';

  /**
   * Posts the details but changes the call to a `search`, as the check for the maximum amount
   * below does too.
   */
  getCheckAvailability(options: ApiCallOptions): Observable<LocalTransferTypeRest> {
    return this.send('POST', '/checkAvailability', options, { search: true }).pipe(map(one(LocalTransferTypeRest)));
  }
  getCheckAvailabilityMaxLimitAmount(options: ApiCallOptions): Observable<LocalTransferTypeRest> {
    return this.send('POST', '/checkAvailability/maxLimitAmount', options, { search: true }).pipe(
      map(one(LocalTransferTypeRest)),
    );
  }
  getMaxLimit(options?: ApiCallOptions): Observable<DescribeTheUserAndGlobalParamsIpsLimits> {
    return this.send('GET', '/maxLimit', options).pipe(map(one(DescribeTheUserAndGlobalParamsIpsLimits)));
  }
  /**
   * Answers with the same record as `getMaxLimit`, so a caller can show the new limits from this
   * answer.
   */
  putMaxLimitUpdate(options: ApiCallOptions): Observable<DescribeTheUserAndGlobalParamsIpsLimits> {
    return this.send('PUT', '/maxLimit/update', options).pipe(map(one(DescribeTheUserAndGlobalParamsIpsLimits)));
  }
}
