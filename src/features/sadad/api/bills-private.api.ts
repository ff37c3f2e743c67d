/*
 * Maps the bill endpoints of the bank to typed calls. The fields made by twoPhase describe changes
 * that a facade spreads into a transaction together with a body and a store. The methods are
 * single requests: they pass the caller's options to send and convert the answer with listOf, one
 * or fileOf, according to whether it is a list, a single record or a file. The class keeps no
 * customer data, so callers hold the results themselves.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { Amount } from '#api/records/common/amount';
import { KeyDescriptionResponse } from '#api/records/common/key-description';
import {
  AutomatedBillRest,
  AutomatedBillSubscribeRest,
  AutomatedBillTransactionRest,
  AutomatedBillUnsubscribeRest,
  SubscriptionInfoRest,
} from '#api/records/sadad/automated-bills';
import { BillerBasic, BillerDTO, BillerGroup, BillerLogo, BillerPaymentParameterDTO } from '#api/records/sadad/billers';
import { AddBill, BillDetail, BillPayment, DeleteBill, MultiBillPayment } from '#api/records/sadad/bills';
import {
  AddMobileToRecharge,
  DeleteMobileToRecharge,
  MultiBillMobilityPayment,
} from '#api/records/sadad/mobile-recharge';
import { SadadPaymentSummaryDTOAPI } from '#api/records/sadad/payment-history';
import { IWatchBill } from '#api/records/settings/watch';
import { type ApiCallOptions, fileOf, listOf, one } from '#core/http/json-request';
import type { Response } from '#core/http/response';
import { RestApi } from '#core/http/rest-api';

/** Saved bills, billers, bill payments and their history, prepaid numbers and automated payments. */
@Injectable({ providedIn: 'root' })
export class BillsPrivateApi extends RestApi {
  /**
   * Stands above the twoPhase fields because class fields are set from top to bottom: a path
   * declared below them would still be undefined while they are built.
   */
  protected readonly path = '/private/v1/bills';

  /**
   * These fields are descriptions and send nothing by themselves. The facade for billers runs this
   * one as { ...additions, body, store }. The record class has to fit the body, here AddBill. Each
   * of the ten has a matching read below that ends in /alive and gives records of the same class,
   * so a change of class or path concerns both places.
   */
  readonly additions = this.twoPhase(AddBill, '/management');
  readonly deletions = this.twoPhase(DeleteBill, '/delete');
  readonly payments = this.twoPhase(BillPayment, '/payments');
  readonly multiPayments = this.twoPhase(MultiBillPayment, '/multiPayments');
  /**
   * Used when a prepaid number is saved; its body is an AddMobileToRecharge around a BillDetail,
   * unlike the AddBill of other bills.
   */
  readonly mobileAdditions = this.twoPhase(AddMobileToRecharge, '/mobility/add');
  readonly mobileDeletions = this.twoPhase(DeleteMobileToRecharge, '/mobility/delete');
  /**
   * The record is a multi-bill one, so a single request can recharge several numbers.
   */
  readonly recharges = this.twoPhase(MultiBillMobilityPayment, '/mobility/recharge');
  readonly automated = this.twoPhase(AutomatedBillRest, '/automated');
  readonly subscriptions = this.twoPhase(AutomatedBillSubscribeRest, '/automated/subscribe');
  readonly unsubscriptions = this.twoPhase(AutomatedBillUnsubscribeRest, '/automated/unsubscribe');

  /**
   * The empty address means the path of the class itself. The options are required here, whereas
   * methods with optional ones can be called with no argument.
   */
  getBillsPrivate(options: ApiCallOptions): Observable<BillDetail[]> {
    return this.send('GET', '', options).pipe(map(listOf(BillDetail)));
  }
  /**
   * The billIndex in braces is a placeholder that the caller has to supply in the options. The
   * answer is read as a blob and goes through fileOf, although the call changes a name.
   */
  postUpdateNicknameByBillIndex(options: ApiCallOptions): Observable<Blob> {
    return this.send('POST', '/{{billIndex}}/updateNickname', options, { responseType: 'blob' }).pipe(map(fileOf));
  }
  /**
   * Gives the groups without their billers; those come from getBillersByGroupId, one request for
   * each group.
   */
  getBillersGroup(options?: ApiCallOptions): Observable<BillerGroup[]> {
    return this.send('GET', '/billersGroup', options).pipe(map(listOf(BillerGroup)));
  }
  getBillers(options?: ApiCallOptions): Observable<BillerBasic[]> {
    return this.send('GET', '/billers', options).pipe(map(listOf(BillerBasic)));
  }
  /**
   * The placeholder is filled from params: for group 12 the caller passes { groupId: '12' }, which
   * leads to /billers/12. The id has to be turned into a text first, as the facade for billers
   * does.
   */
  getBillersByGroupId(options: ApiCallOptions): Observable<BillerBasic[]> {
    return this.send('GET', '/billers/{{groupId}}', options).pipe(map(listOf(BillerBasic)));
  }
  getBillerLogos(options?: ApiCallOptions): Observable<BillerLogo[]> {
    return this.send('GET', '/billerLogos', options).pipe(map(listOf(BillerLogo)));
  }
  /**
   * Reads the same AddBill records that additions sends, under the address of that field with
   * /alive added.
   */
  getManagementAlive(options?: ApiCallOptions): Observable<AddBill[]> {
    return this.send('GET', '/management/alive', options).pipe(map(listOf(AddBill)));
  }
  /**
   * Gives plain BillDetail records, not the AddBill wrappers that getManagementAlive returns from
   * the neighbouring address.
   */
  getManagementBills(options: ApiCallOptions): Observable<BillDetail[]> {
    return this.send('GET', '/management/bills', options).pipe(map(listOf(BillDetail)));
  }
  getDeleteAlive(options?: ApiCallOptions): Observable<DeleteBill[]> {
    return this.send('GET', '/delete/alive', options).pipe(map(listOf(DeleteBill)));
  }
  getPaymentsAlive(options?: ApiCallOptions): Observable<BillPayment[]> {
    return this.send('GET', '/payments/alive', options).pipe(map(listOf(BillPayment)));
  }
  /**
   * A single record and not a list, hence one instead of listOf.
   */
  getPaymentsBillerParameters(options: ApiCallOptions): Observable<BillerPaymentParameterDTO> {
    return this.send('GET', '/payments/biller_parameters', options).pipe(map(one(BillerPaymentParameterDTO)));
  }
  /**
   * Sent as a POST in spite of its name, so the bill to look up can travel in a body. It is marked
   * with search, as getHistory is, and not run as a transaction.
   */
  getPaymentsInquiryBill(options: ApiCallOptions): Observable<BillDetail> {
    return this.send('POST', '/payments/inquiryBill', options, { search: true }).pipe(map(one(BillDetail)));
  }
  getMultiPaymentsAlive(options?: ApiCallOptions): Observable<MultiBillPayment[]> {
    return this.send('GET', '/multiPayments/alive', options).pipe(map(listOf(MultiBillPayment)));
  }
  /**
   * Also a POST outside the two-phase calls: it only returns an Amount, and paying is left to
   * multiPayments.
   */
  postMultiPaymentsCalculateTotal(options: ApiCallOptions): Observable<Amount> {
    return this.send('POST', '/multiPayments/calculateTotal', options).pipe(map(one(Amount)));
  }
  /**
   * Needs both id and paymentId from the caller, as each fills its own placeholder in the address.
   */
  getMultiPaymentsPdfByIdAndPaymentId(options: ApiCallOptions): Observable<Blob> {
    return this.send('GET', '/multiPayments/{{id}}/pdf/{{paymentId}}', options, { responseType: 'blob' }).pipe(
      map(fileOf),
    );
  }
  /**
   * A POST with search that returns records, while getHistoryPdf fetches the file with a GET.
   * Criteria for the one therefore can't be assumed to fit the options of the other.
   */
  getHistory(options: ApiCallOptions): Observable<SadadPaymentSummaryDTOAPI[]> {
    return this.send('POST', '/history', options, { search: true }).pipe(map(listOf(SadadPaymentSummaryDTOAPI)));
  }
  getHistoryPdf(options: ApiCallOptions): Observable<Blob> {
    return this.send('GET', '/history/pdf', options, { responseType: 'blob' }).pipe(map(fileOf));
  }
  /**
   * The facade for prepaid numbers gets its BillDetail records from here, and the subscription of
   * such a record is what a newly added number is compared with.
   */
  getMobilityList(options: ApiCallOptions): Observable<BillDetail[]> {
    return this.send('GET', '/mobility/list', options).pipe(map(listOf(BillDetail)));
  }
  getMobilityInfo(options: ApiCallOptions): Observable<BillerDTO> {
    return this.send('GET', '/mobility/info', options).pipe(map(one(BillerDTO)));
  }
  getMobilityAmounts(options?: ApiCallOptions): Observable<Amount[]> {
    return this.send('GET', '/mobility/amounts', options).pipe(map(listOf(Amount)));
  }
  /**
   * Has an address of its own beside getMobilityAmounts but returns the same Amount records, so a
   * caller can treat both lists alike once it has picked one.
   */
  getMobilityLebaraAmounts(options?: ApiCallOptions): Observable<Amount[]> {
    return this.send('GET', '/mobility/lebara_amounts', options).pipe(map(listOf(Amount)));
  }
  getMobilityAddAlive(options?: ApiCallOptions): Observable<AddMobileToRecharge[]> {
    return this.send('GET', '/mobility/add/alive', options).pipe(map(listOf(AddMobileToRecharge)));
  }
  getMobilityDeleteAlive(options?: ApiCallOptions): Observable<DeleteMobileToRecharge[]> {
    return this.send('GET', '/mobility/delete/alive', options).pipe(map(listOf(DeleteMobileToRecharge)));
  }
  getMobilityRechargeAlive(options?: ApiCallOptions): Observable<MultiBillMobilityPayment[]> {
    return this.send('GET', '/mobility/recharge/alive', options).pipe(map(listOf(MultiBillMobilityPayment)));
  }
  getAutomatedAlive(options?: ApiCallOptions): Observable<AutomatedBillRest[]> {
    return this.send('GET', '/automated/alive', options).pipe(map(listOf(AutomatedBillRest)));
  }
  /**
   * Returns bills, whereas getAutomatedSubscribed returns SubscriptionInfoRest records, so the two
   * lists can't stand in for each other.
   */
  getAutomatedEligible(options: ApiCallOptions): Observable<BillDetail[]> {
    return this.send('GET', '/automated/eligible', options).pipe(map(listOf(BillDetail)));
  }
  getAutomatedPaymentHistory(options: ApiCallOptions): Observable<AutomatedBillTransactionRest[]> {
    return this.send('GET', '/automated/payment_history', options).pipe(map(listOf(AutomatedBillTransactionRest)));
  }
  getAutomatedPaymentHistoryPdf(options: ApiCallOptions): Observable<Blob> {
    return this.send('GET', '/automated/payment_history/pdf', options, { responseType: 'blob' }).pipe(map(fileOf));
  }
  /**
   * Differs from getAutomatedPaymentHistoryPdf only by the /detail part of the address; both need
   * options and give a file.
   */
  getAutomatedPaymentHistoryDetailPdf(options: ApiCallOptions): Observable<Blob> {
    return this.send('GET', '/automated/payment_history/detail/pdf', options, { responseType: 'blob' }).pipe(
      map(fileOf),
    );
  }
  /**
   * Like the days, repetitions and payment types below, this gives pairs of key and description,
   * so one kind of selector can show all four.
   */
  getAutomatedPaymentSources(options?: ApiCallOptions): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/automated/payment_sources', options).pipe(map(listOf(KeyDescriptionResponse)));
  }
  /**
   * A POST that changes a name in spite of the get in its own. It is the one method here that
   * returns the Response unconverted, so the caller has to read the outcome from it.
   */
  getAutomatedUpdateNickname(options: ApiCallOptions): Observable<Response> {
    return this.send('POST', '/automated/update_nickname', options, { search: true });
  }
  getAutomatedSubscribeAlive(options?: ApiCallOptions): Observable<AutomatedBillSubscribeRest[]> {
    return this.send('GET', '/automated/subscribe/alive', options).pipe(map(listOf(AutomatedBillSubscribeRest)));
  }
  getAutomatedSubscribeDaysOfWeek(options?: ApiCallOptions): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/automated/subscribe/days_of_week', options).pipe(map(listOf(KeyDescriptionResponse)));
  }
  /**
   * No options are needed, as with the other choices for a subscription; the values come from the
   * server and aren't fixed in the client.
   */
  getAutomatedSubscribePaymentRepetitions(options?: ApiCallOptions): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/automated/subscribe/payment_repetitions', options).pipe(
      map(listOf(KeyDescriptionResponse)),
    );
  }
  getAutomatedSubscribePaymentTypes(options?: ApiCallOptions): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/automated/subscribe/payment_types', options).pipe(map(listOf(KeyDescriptionResponse)));
  }
  getAutomatedSubscribed(options: ApiCallOptions): Observable<SubscriptionInfoRest[]> {
    return this.send('GET', '/automated/subscribed', options).pipe(map(listOf(SubscriptionInfoRest)));
  }
  /**
   * The file counterpart of getAutomatedSubscribed. The blob response type and fileOf belong
   * together here, as in the other file calls.
   */
  getAutomatedSubscribedPdf(options: ApiCallOptions): Observable<Blob> {
    return this.send('GET', '/automated/subscribed/pdf', options, { responseType: 'blob' }).pipe(map(fileOf));
  }
  getAutomatedUnsubscribeAlive(options?: ApiCallOptions): Observable<AutomatedBillUnsubscribeRest[]> {
    return this.send('GET', '/automated/unsubscribe/alive', options).pipe(map(listOf(AutomatedBillUnsubscribeRest)));
  }
  /**
   * Returns IWatchBill records from the settings, not BillDetail, so the result can't be passed to
   * code that expects saved bills.
   */
  getUnregisteredIwatch(options?: ApiCallOptions): Observable<IWatchBill[]> {
    return this.send('GET', '/unregistered/iwatch', options).pipe(map(listOf(IWatchBill)));
  }
}
