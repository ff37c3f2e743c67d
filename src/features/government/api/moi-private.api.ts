/*
 * Sends the requests for government fees, refunds and beneficiaries, and turns the answers into
 * typed records. Paths are relative to one base path. Four fields describe the operations that run
 * in two phases, for a caller to hand to the transaction helper together with a body, as the
 * beneficiaries facade does with additions. The remaining methods send one request each; the two
 * histories also go through the pagination helper. No results are kept here.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { ResponseEntity } from '#api/records/common/responses';
import { SadadMOIPaymentHistoryAPI } from '#api/records/government/payment-history';
import {
  AddMOIBeneficiary,
  FeeInquiryResponse,
  MOIApplicationConfig,
  MoiPayment,
} from '#api/records/government/payments';
import { MOIRefund, RefundRecordAPI } from '#api/records/government/refunds';
import { BillDetail, DeleteBill } from '#api/records/sadad/bills';
import { type ApiCallOptions, listOf, one, type PageCall } from '#core/http/json-request';
import { type PagedResult, PaginationUtil } from '#core/http/pagination-util';
import { Response } from '#core/http/response';
import { RestApi } from '#core/http/rest-api';

/** Government fees and their refunds. */
@Injectable({ providedIn: 'root' })
export class MoiPrivateApi extends RestApi {
  private readonly paginationUtil = new PaginationUtil();

  /**
   * Declared above the two-phase fields because their initialisers call a base method during
   * construction. Below them, the path would still be undefined at that moment.
   */
  protected readonly path = '/private/v1/moi';

  /**
   * Without a path of its own, this operation works on the base path; the three after it each add
   * a segment.
   */
  readonly payments = this.twoPhase(MoiPayment);
  readonly refunds = this.twoPhase(MOIRefund, '/refund');
  readonly additions = this.twoPhase(AddMOIBeneficiary, '/add');
  readonly deletions = this.twoPhase(DeleteBill, '/delete');

  getPaymentConfig(options?: ApiCallOptions): Observable<MOIApplicationConfig> {
    return this.send('GET', '/paymentConfig', options).pipe(map(one(MOIApplicationConfig)));
  }
  getRefundRefundConfig(options?: ApiCallOptions): Observable<MOIApplicationConfig> {
    return this.send('GET', '/refund/refundConfig', options).pipe(map(one(MOIApplicationConfig)));
  }
  /**
   * The search flag comes after the spread, so it is true whatever the page says. A missing page
   * spreads to nothing and leaves just the flag. The options are required because their params are
   * handed to the pagination helper along with the answer, the method's name and this service.
   */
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
  /**
   * Works like the payment history with another path and record. The name passed as text has to
   * match this method, so rename both together. The cast only fixes the type of this to the class
   * and does nothing at run time.
   */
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

  postCalculateFee(options: ApiCallOptions): Observable<FeeInquiryResponse> {
    return this.send('POST', '/calculateFee', options).pipe(map(one(FeeInquiryResponse)));
  }

  /**
   * Differs from postCalculateFee() only in its path; the answer has the same record type.
   */
  postCalculateFeeIwatch(options: ApiCallOptions): Observable<FeeInquiryResponse> {
    return this.send('POST', '/calculateFee/iwatch', options).pipe(map(one(FeeInquiryResponse)));
  }

  postCancelFee(options: ApiCallOptions): Observable<ResponseEntity> {
    return this.send('POST', '/cancelFee', options).pipe(map(one(ResponseEntity)));
  }

  /**
   * One of four such requests, for payments, refunds, additions and deletions. Each answers with a
   * list of the record that its two-phase operation uses.
   */
  getAlive(options?: ApiCallOptions): Observable<MoiPayment[]> {
    return this.send('GET', '/alive', options).pipe(map(listOf(MoiPayment)));
  }

  getPaymentHistoryLastTen(options?: ApiCallOptions): Observable<SadadMOIPaymentHistoryAPI[]> {
    return this.send('GET', '/payment/history/last_ten', options).pipe(map(listOf(SadadMOIPaymentHistoryAPI)));
  }

  getRefundAlive(options?: ApiCallOptions): Observable<MOIRefund[]> {
    return this.send('GET', '/refund/alive', options).pipe(map(listOf(MOIRefund)));
  }

  getRefundBeneficiariesMOI(options: ApiCallOptions): Observable<BillDetail[]> {
    return this.send('GET', '/refund/beneficiariesMOI', options).pipe(map(listOf(BillDetail)));
  }

  getBeneficiaries(options: ApiCallOptions): Observable<BillDetail[]> {
    return this.send('GET', '/beneficiaries', options).pipe(map(listOf(BillDetail)));
  }

  /**
   * Hands out the raw JSON without making a record of it. The unknown type forces callers to check
   * the value before they use it.
   */
  getBeneficiariesNumber(options: ApiCallOptions): Observable<unknown> {
    return this.send('GET', '/beneficiaries/number', options).pipe(map(({ json }) => json));
  }

  getAddAlive(options?: ApiCallOptions): Observable<AddMOIBeneficiary[]> {
    return this.send('GET', '/add/alive', options).pipe(map(listOf(AddMOIBeneficiary)));
  }

  getAddBeneficiaries(options?: ApiCallOptions): Observable<BillDetail[]> {
    return this.send('GET', '/add/beneficiaries', options).pipe(map(listOf(BillDetail)));
  }

  /**
   * Raw JSON as well, so despite the name a caller must not take the answer for a boolean
   * unchecked.
   */
  getAddHasBills(options?: ApiCallOptions): Observable<unknown> {
    return this.send('GET', '/add/hasBills', options).pipe(map(({ json }) => json));
  }

  /**
   * Returns the whole response, not a record, so reading the body is left to the caller.
   */
  postAddUpdateNickname(options: ApiCallOptions): Observable<Response> {
    return this.send('POST', '/add/update_nickname', options);
  }

  getDeleteAlive(options?: ApiCallOptions): Observable<DeleteBill[]> {
    return this.send('GET', '/delete/alive', options).pipe(map(listOf(DeleteBill)));
  }
}
