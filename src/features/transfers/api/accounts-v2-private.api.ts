/*
 * Typed calls about the standing orders of an account, from the fee and the lists to the payment
 * history and a statement file. Each method hands its verb, path template and the caller's options
 * to `send`, then maps the answer to a record, a list of records or a file. The names in double
 * braces have to be among the caller's params.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { AccountBankInfo } from '#api/records/transfers/beneficiaries';
import {
  SimpleStandingOrder,
  StandingOrderFee,
  StandingOrders,
  StandingOrdersByStatus,
  StandingOrdersPaymentHistory,
} from '#api/records/transfers/standing-orders';
import { type ApiCallOptions, fileOf, listOf, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** An account's standing orders, and what one to another bank costs. */
@Injectable({ providedIn: 'root' })
export class AccountsV2PrivateApi extends RestApi {
  protected readonly path = '/private/v2/accounts';

  /**
   * The account is `accIndex` here but `id` or `accountIndex` in the neighbours, so one params
   * object does not fit them all.
   */
  getStandingordersFeeByAccIndex(options: ApiCallOptions): Observable<StandingOrderFee> {
    return this.send('GET', '/{{accIndex}}/standingorders/fee', options).pipe(map(one(StandingOrderFee)));
  }
  getStandingordersPopulateAccountFrom(options: ApiCallOptions): Observable<SimpleStandingOrder> {
    // A POST despite the `get` in its name, and passed with `search` like the other `get` calls
    // that post.
    return this.send('POST', '/standingorders/populate_account_from', options, { search: true }).pipe(
      map(one(SimpleStandingOrder)),
    );
  }
  getStandingordersById(options: ApiCallOptions): Observable<StandingOrdersByStatus> {
    return this.send('GET', '/{{id}}/standingorders', options).pipe(map(one(StandingOrdersByStatus)));
  }
  getStandingordersByAccountIndexAndStandingOrdersIndex(options: ApiCallOptions): Observable<StandingOrders> {
    return this.send('GET', '/{{accountIndex}}/standingorders/{{standingOrdersIndex}}', options).pipe(
      map(one(StandingOrders)),
    );
  }
  /**
   * Needs both indexes, the account's and the order's, and gives a list where the call for the
   * order itself gives one record.
   */
  getStandingordersPaymenthistoryByAccountIndexAndStandingOrdersIndex(
    options: ApiCallOptions,
  ): Observable<StandingOrdersPaymentHistory[]> {
    return this.send('GET', '/{{accountIndex}}/standingorders/{{standingOrdersIndex}}/paymenthistory', options).pipe(
      map(listOf(StandingOrdersPaymentHistory)),
    );
  }
  getStandingordersStatementById(options: ApiCallOptions): Observable<Blob> {
    // `fileOf` belongs with the blob response type: the answer is a file, not JSON for a record.
    return this.send('GET', '/{{id}}/standingorders/statement', options, { charset: true, responseType: 'blob' }).pipe(
      map(fileOf),
    );
  }
  postBankInfo(options: ApiCallOptions): Observable<AccountBankInfo> {
    return this.send('POST', '/bankInfo', options).pipe(map(one(AccountBankInfo)));
  }
}
