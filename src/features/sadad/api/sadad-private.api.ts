/*
 * Maps Sadad account, dispute, refund and eSal endpoints under one base path to typed Observables.
 * The two-phase fields pair a record class with a path, and the alive methods read lists of those
 * same classes, so a new record class has to be put in both places. Every method goes through send
 * and then one mapping: one for a single record, listOf for an array, fileOf for a Blob, or the
 * bare json where no record class is applied. The class keeps no answers of its own, so callers
 * hold whatever they need again.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { KeyDescriptionResponse } from '#api/records/common/key-description';
import {
  SadadEsalInvoiceDetail,
  SadadEsalInvoicesResponse,
  SadadEsalInvoicesTransaction,
} from '#api/records/esal/invoices';
import { SadadPayer, SadadPayerTransaction } from '#api/records/esal/payers';
import {
  ModelAboutSadadAccountNotificationTransaction,
  SadadActivateTransaction,
  SadadChangePasswordTransaction,
  SadadChangeStatusTransaction,
  SadadRegisterRequest,
  SadadRegisterTransaction,
  SadadRegistrationDetails,
  SadadUpdateMobileTransaction,
} from '#api/records/sadad/account';
import { SadadAccountDispute, SadadRaiseDisputeTransaction } from '#api/records/sadad/account-disputes';
import { SadadAccountRefund, SadadRaiseRefundTransaction } from '#api/records/sadad/account-refunds';
import {
  SadadAccountFilterStatus,
  SadadAccountTransaction,
  SadadAccountTransactionDetails,
} from '#api/records/sadad/account-transactions';
import { type ApiCallOptions, fileOf, listOf, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** The customer's Sadad account with its disputes and refunds, and eSal invoices and payers. */
@Injectable({ providedIn: 'root' })
export class SadadPrivateApi extends RestApi {
  /**
   * Stands ahead of the two-phase fields because initialisers run in source order: in a field
   * placed above this one, this.path would still be undefined.
   */
  protected readonly path = '/private/v1/sadad';

  readonly registrations = this.twoPhase(SadadRegisterTransaction, '/registrate');
  readonly activations = this.twoPhase(SadadActivateTransaction, '/activate');
  readonly passwordChanges = this.twoPhase(SadadChangePasswordTransaction, '/changePassword');
  /**
   * Enabling and disabling share one record class and differ here only in the path. Swapping the
   * two paths would still compile and would reverse the action.
   */
  readonly enablements = this.twoPhase(SadadChangeStatusTransaction, '/enable');
  readonly disablements = this.twoPhase(SadadChangeStatusTransaction, '/disable');
  readonly mobileUpdates = this.twoPhase(SadadUpdateMobileTransaction, '/updateMobile');
  /**
   * Raising a dispute has its own path, /raise/dispute, with its reasons and alive list below it.
   * Disputes that already exist are read under /dispute instead. Refunds are split in a similar
   * way, between /raise/refund and /light_account_refunds.
   */
  readonly disputes = this.twoPhase(SadadRaiseDisputeTransaction, '/raise/dispute');
  readonly refunds = this.twoPhase(SadadRaiseRefundTransaction, '/raise/refund');
  /**
   * The alive list for these payments is at /esal/alive, not below /esal/payments, so its path
   * can't be derived from this one as it can for the other two-phase fields.
   */
  readonly esalPayments = this.twoPhase(SadadEsalInvoicesTransaction, '/esal/payments');
  readonly esalPayers = this.twoPhase(SadadPayerTransaction, '/esal/payer');

  getRegistrationState(options?: ApiCallOptions): Observable<SadadRegistrationDetails> {
    return this.send('GET', '/registrationState', options).pipe(map(one(SadadRegistrationDetails)));
  }
  /**
   * The answer is read as a SadadRegisterRequest, not as the SadadRegisterTransaction that
   * registrations and getRegistrateAlive use, so the two results are not interchangeable.
   */
  postSadadRegistration(options: ApiCallOptions): Observable<SadadRegisterRequest> {
    return this.send('POST', '/sadad_registration', options).pipe(map(one(SadadRegisterRequest)));
  }
  /**
   * Reads the same record class as registrations, but as an array, so a caller has to deal with no
   * entries or several.
   */
  getRegistrateAlive(options?: ApiCallOptions): Observable<SadadRegisterTransaction[]> {
    return this.send('GET', '/registrate/alive', options).pipe(map(listOf(SadadRegisterTransaction)));
  }
  getActivateAlive(options?: ApiCallOptions): Observable<SadadActivateTransaction[]> {
    return this.send('GET', '/activate/alive', options).pipe(map(listOf(SadadActivateTransaction)));
  }
  getChangePasswordAlive(options?: ApiCallOptions): Observable<SadadChangePasswordTransaction[]> {
    return this.send('GET', '/changePassword/alive', options).pipe(map(listOf(SadadChangePasswordTransaction)));
  }
  /**
   * Yields the same type as getDisableAlive. A caller that merges both lists has to remember which
   * call each entry came from, because the type doesn't tell.
   */
  getEnableAlive(options?: ApiCallOptions): Observable<SadadChangeStatusTransaction[]> {
    return this.send('GET', '/enable/alive', options).pipe(map(listOf(SadadChangeStatusTransaction)));
  }
  getDisableAlive(options?: ApiCallOptions): Observable<SadadChangeStatusTransaction[]> {
    return this.send('GET', '/disable/alive', options).pipe(map(listOf(SadadChangeStatusTransaction)));
  }
  /**
   * No record class is applied: the parsed json is passed on as unknown, so a caller must narrow
   * it before reading any property.
   */
  postUpdateDefaultAccount(options: ApiCallOptions): Observable<unknown> {
    return this.send('POST', '/updateDefaultAccount', options).pipe(map(({ json }) => json));
  }
  getUpdateMobileAlive(options?: ApiCallOptions): Observable<SadadUpdateMobileTransaction[]> {
    return this.send('GET', '/updateMobile/alive', options).pipe(map(listOf(SadadUpdateMobileTransaction)));
  }
  /**
   * Sent as a POST although it is named get, and therefore marked with search: true. The POST
   * methods named post leave that mark out, so a new lookup by POST should follow this one and a
   * new action should follow those.
   */
  getLightAccountTransactions(options: ApiCallOptions): Observable<SadadAccountTransaction[]> {
    return this.send('POST', '/light_account_transactions', options, { search: true }).pipe(
      map(listOf(SadadAccountTransaction)),
    );
  }
  /**
   * Despite the plural name the answer is mapped with one, so the caller gets a single details
   * record and not an array.
   */
  getLightAccountTransactionsDetails(options: ApiCallOptions): Observable<SadadAccountTransactionDetails> {
    return this.send('POST', '/light_account_transactions_details', options, { search: true }).pipe(
      map(one(SadadAccountTransactionDetails)),
    );
  }
  /**
   * The same option class serves the status filters of transactions, refunds and disputes, as well
   * as the dispute reasons and the notification action types. A change to SadadAccountFilterStatus
   * reaches all of them.
   */
  getLightAccountStatusFilter(options?: ApiCallOptions): Observable<SadadAccountFilterStatus[]> {
    return this.send('GET', '/light_account_status_filter', options).pipe(map(listOf(SadadAccountFilterStatus)));
  }
  getLightAccountRefunds(options: ApiCallOptions): Observable<SadadAccountRefund[]> {
    return this.send('POST', '/light_account_refunds', options, { search: true }).pipe(map(listOf(SadadAccountRefund)));
  }
  /**
   * The options must carry a param named exactly as the placeholder: a refundIndex of 7 gives
   * /light_account_refunds/7. Unlike getLightAccountRefunds, this is a plain GET and yields one
   * record.
   */
  getLightAccountRefundsByRefundIndex(options: ApiCallOptions): Observable<SadadAccountRefund> {
    return this.send('GET', '/light_account_refunds/{{refundIndex}}', options).pipe(map(one(SadadAccountRefund)));
  }
  getRefundStatusFilter(options?: ApiCallOptions): Observable<SadadAccountFilterStatus[]> {
    return this.send('GET', '/refund_status_filter', options).pipe(map(listOf(SadadAccountFilterStatus)));
  }
  getDisputeTransactions(options: ApiCallOptions): Observable<SadadAccountDispute[]> {
    return this.send('POST', '/dispute/transactions', options, { search: true }).pipe(map(listOf(SadadAccountDispute)));
  }
  getDisputeTransactionsByDisputeIndex(options: ApiCallOptions): Observable<SadadAccountDispute> {
    return this.send('GET', '/dispute/transactions/{{disputeIndex}}', options).pipe(map(one(SadadAccountDispute)));
  }
  /**
   * Reasons to filter existing disputes by. The reasons offered when a new dispute is raised come
   * from getRaiseDisputeReasons, with another path and another record class.
   */
  getDisputeFilterReason(options?: ApiCallOptions): Observable<SadadAccountFilterStatus[]> {
    return this.send('GET', '/dispute/filter/reason', options).pipe(map(listOf(SadadAccountFilterStatus)));
  }
  getDisputeFilterStatus(options?: ApiCallOptions): Observable<SadadAccountFilterStatus[]> {
    return this.send('GET', '/dispute/filter/status', options).pipe(map(listOf(SadadAccountFilterStatus)));
  }
  getRaiseDisputeReasons(options?: ApiCallOptions): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/raise/dispute/reasons', options).pipe(map(listOf(KeyDescriptionResponse)));
  }
  getRaiseDisputeAlive(options?: ApiCallOptions): Observable<SadadRaiseDisputeTransaction[]> {
    return this.send('GET', '/raise/dispute/alive', options).pipe(map(listOf(SadadRaiseDisputeTransaction)));
  }
  getRaiseRefundReasons(options?: ApiCallOptions): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/raise/refund/reasons', options).pipe(map(listOf(KeyDescriptionResponse)));
  }
  getRaiseRefundAlive(options?: ApiCallOptions): Observable<SadadRaiseRefundTransaction[]> {
    return this.send('GET', '/raise/refund/alive', options).pipe(map(listOf(SadadRaiseRefundTransaction)));
  }
  getNotifications(options: ApiCallOptions): Observable<ModelAboutSadadAccountNotificationTransaction[]> {
    return this.send('POST', '/notifications', options, { search: true }).pipe(
      map(listOf(ModelAboutSadadAccountNotificationTransaction)),
    );
  }
  getNotificationsFilterActionType(options?: ApiCallOptions): Observable<SadadAccountFilterStatus[]> {
    return this.send('GET', '/notifications/filter/action_type', options).pipe(map(listOf(SadadAccountFilterStatus)));
  }
  /**
   * Like postUpdateDefaultAccount, this hands on untyped json; getNotifications has to be called
   * again to see a changed list.
   */
  postNotificationsClose(options: ApiCallOptions): Observable<unknown> {
    return this.send('POST', '/notifications/close', options).pipe(map(({ json }) => json));
  }
  /**
   * Looks up one invoice with criteria from the options. The path differs from that of
   * getEsalInvoices by a single letter, and so does the method name, but the record classes
   * differ.
   */
  getEsalInvoice(options: ApiCallOptions): Observable<SadadEsalInvoiceDetail> {
    return this.send('POST', '/esal/invoice', options, { search: true }).pipe(map(one(SadadEsalInvoiceDetail)));
  }
  /**
   * Mapped with one and not listOf: the answer is a single response object, so callers can't
   * iterate over the result directly.
   */
  getEsalInvoices(options: ApiCallOptions): Observable<SadadEsalInvoicesResponse> {
    return this.send('POST', '/esal/invoices', options, { search: true }).pipe(map(one(SadadEsalInvoicesResponse)));
  }
  /**
   * The blob response type and fileOf belong together, as in the other exports. Options are
   * required here, while the payer exports can be called without them.
   */
  getEsalInvoicesExportListPdf(options: ApiCallOptions): Observable<Blob> {
    return this.send('GET', '/esal/invoices/export_list/pdf', options, { responseType: 'blob' }).pipe(map(fileOf));
  }
  getEsalInvoicesExportListXls(options: ApiCallOptions): Observable<Blob> {
    return this.send('GET', '/esal/invoices/export_list/xls', options, { responseType: 'blob' }).pipe(map(fileOf));
  }
  getEsalAlive(options?: ApiCallOptions): Observable<SadadEsalInvoicesTransaction[]> {
    return this.send('GET', '/esal/alive', options).pipe(map(listOf(SadadEsalInvoicesTransaction)));
  }
  getEsalPayerList(options?: ApiCallOptions): Observable<SadadPayer[]> {
    return this.send('GET', '/esal/payer/list', options).pipe(map(listOf(SadadPayer)));
  }
  getEsalPayerAlive(options?: ApiCallOptions): Observable<SadadPayerTransaction[]> {
    return this.send('GET', '/esal/payer/alive', options).pipe(map(listOf(SadadPayerTransaction)));
  }
  getEsalPayerExportListPdf(options?: ApiCallOptions): Observable<Blob> {
    return this.send('GET', '/esal/payer/export_list/pdf', options, { responseType: 'blob' }).pipe(map(fileOf));
  }
  getEsalPayerExportListXls(options?: ApiCallOptions): Observable<Blob> {
    return this.send('GET', '/esal/payer/export_list/xls', options, { responseType: 'blob' }).pipe(map(fileOf));
  }
}
