import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { SadadMOIPaymentHistoryAPI } from '#api/records/government/payment-history';
import { MOIApplicationConfig } from '#api/records/government/payments';
import { RefundRecordAPI } from '#api/records/government/refunds';
import { type ApiCallOptions, one, type PageCall } from '#core/http/json-request';
import { type PagedResult, PaginationUtil } from '#core/http/pagination-util';
import { RestApi } from '#core/http/rest-api';

/** Government fees and their refunds. */
@Injectable({ providedIn: 'root' })
export class MoiPrivateApi extends RestApi {
  private readonly paginationUtil = new PaginationUtil();

  protected readonly path = '/private/v1/moi';

  getPaymentConfig(options?: ApiCallOptions): Observable<MOIApplicationConfig> {
    return this.send('GET', '/paymentConfig', options).pipe(map(one(MOIApplicationConfig)));
  }
  getRefundRefundConfig(options?: ApiCallOptions): Observable<MOIApplicationConfig> {
    return this.send('GET', '/refund/refundConfig', options).pipe(map(one(MOIApplicationConfig)));
  }
  getPaymentHistory(options: ApiCallOptions, page?: PageCall): Observable<PagedResult<SadadMOIPaymentHistoryAPI[]>> {
    return this.send('POST', '/payment/history', options, { ...page, search: true }).pipe(
      map((answer) =>
        this.paginationUtil.getPagination(
          'array',
          answer,
          'getPaymentHistory',
          SadadMOIPaymentHistoryAPI,
          options.params,
          this as MoiPrivateApi,
        ),
      ),
    );
  }
  getRefundHistory(options: ApiCallOptions, page?: PageCall): Observable<PagedResult<RefundRecordAPI[]>> {
    return this.send('POST', '/refund/history', options, { ...page, search: true }).pipe(
      map((answer) =>
        this.paginationUtil.getPagination(
          'array',
          answer,
          'getRefundHistory',
          RefundRecordAPI,
          options.params,
          this as MoiPrivateApi,
        ),
      ),
    );
  }
}
