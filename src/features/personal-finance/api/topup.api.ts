/*
 * Sends requests to the resources under two base paths, one for a top-up and one for a new
 * finance, and turns the answers into records. An abstract class holds the endpoints that both
 * paths offer; each injectable subclass supplies its own path and adds endpoints that only it has.
 * A method hands a verb, an address suffix and mostly the caller's options to the inherited send,
 * then maps the answer to a single record or to an array. The classes keep no state of their own
 * between calls.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { KeyDescriptionResponse } from '#api/records/common/key-description';
import { LoanAccount } from '#api/records/personal-finance/loans';
import { TopUpObject } from '#api/records/personal-finance/top-up';
import { type ApiCallOptions, listOf, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** What both families of application resources offer. They answer JSON also where an address names a document. */
abstract class ApplicationApi extends RestApi {
  /**
   * The empty suffix adds nothing, so this goes to the subclass's path itself.
   */
  postApplication(options: ApiCallOptions): Observable<TopUpObject> {
    // The record class is passed as a value, so its import cannot become type-only as that of
    // Observable is.
    return this.send('POST', '', options).pipe(map(one(TopUpObject)));
  }

  /**
   * The caller's params must hold an entry named as the placeholder, here id.
   */
  getApplicationById(options: ApiCallOptions): Observable<TopUpObject> {
    return this.send('GET', '/{{id}}', options).pipe(map(one(TopUpObject)));
  }

  patchApplicationById(options: ApiCallOptions): Observable<TopUpObject> {
    return this.send('PATCH', '/{{id}}', options).pipe(map(one(TopUpObject)));
  }

  /**
   * Takes no options, so a caller cannot add params or headers. The address has the same shape as
   * the one with an id: an id with the text "alive" would end up here.
   */
  getApplicationAlive(): Observable<TopUpObject[]> {
    return this.send('GET', '/alive').pipe(map(listOf(TopUpObject)));
  }

  getApplicationPdfById(options: ApiCallOptions): Observable<TopUpObject> {
    return this.send('GET', '/{{id}}/pdf', options).pipe(map(one(TopUpObject)));
  }

  getApplicationStreamDocumentByIdAndIndex(options: ApiCallOptions): Observable<TopUpObject> {
    return this.send('GET', '/{{id}}/streamDocument/{{index}}', options).pipe(map(one(TopUpObject)));
  }

  getApplicationUpdateDocumentByIdAndIndex(options: ApiCallOptions): Observable<TopUpObject> {
    return this.send('GET', '/{{id}}/updateDocument/{{index}}', options).pipe(map(one(TopUpObject)));
  }

  /**
   * Named by index alone. NewTopupApi inherits this and also has a variant with an id in front;
   * their differing names keep both callable.
   */
  postApplicationApplicationCreationForTopupByIndex(options: ApiCallOptions): Observable<TopUpObject> {
    return this.send('POST', '/applicationCreationForTopup/{{index}}', options).pipe(map(one(TopUpObject)));
  }

  /**
   * Only headers and params are passed on, so a body in the options is dropped.
   * FinanceApplicationFacade calls this through a field typed as either subclass, which compiles
   * because the method sits in their common base; it passes params such as { appNumber: '77' } and
   * skips the call when it has no number.
   */
  postApplicationCancelApplicationByAppNumber({ headers, params }: ApiCallOptions): Observable<TopUpObject> {
    return this.send('POST', '/cancelApplication/{{appNumber}}', { headers, params }).pipe(map(one(TopUpObject)));
  }

  postApplicationGetPendingApplication(options: ApiCallOptions): Observable<TopUpObject> {
    return this.send('POST', '/getPendingApplication', options).pipe(map(one(TopUpObject)));
  }

  getApplicationGetLoanAccounts(): Observable<LoanAccount[]> {
    return this.send('GET', '/getLoanAccounts').pipe(map(listOf(LoanAccount)));
  }

  getApplicationLoanCommodityTypes(): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/loan/commodityTypes').pipe(map(listOf(KeyDescriptionResponse)));
  }

  /**
   * The spelling in the address is part of the request: the method can be renamed with its
   * callers, the literal cannot.
   */
  getApplicationLoanDeferrealOptions(): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/loan/deferrealOptions').pipe(map(listOf(KeyDescriptionResponse)));
  }

  getApplicationLoanPurposes(): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/loan/purposes').pipe(map(listOf(KeyDescriptionResponse)));
  }
}

/** The application for a top-up. */
@Injectable({ providedIn: 'root' })
export class TopupApi extends ApplicationApi {
  /**
   * Inherited methods go out under this path too, so changing it moves the shared endpoints along
   * with the two below.
   */
  protected readonly path = '/private/v1/topup/application';

  postApplicationApplicationCreationForNew(options: ApiCallOptions): Observable<TopUpObject> {
    return this.send('POST', '/applicationCreationForNew', options).pipe(map(one(TopUpObject)));
  }

  postApplicationGetPricingDetails(options: ApiCallOptions): Observable<TopUpObject> {
    return this.send('POST', '/getPricingDetails', options).pipe(map(one(TopUpObject)));
  }
}

/** Despite its name, this is where the application for a new finance is cancelled. */
@Injectable({ providedIn: 'root' })
export class NewTopupApi extends ApplicationApi {
  /**
   * Differs from the path of TopupApi, so the same inherited call reaches another resource
   * depending on which class is injected.
   */
  protected readonly path = '/private/v1/new_topup/application';

  postApplicationAcceptApplication(options: ApiCallOptions): Observable<TopUpObject> {
    return this.send('POST', '/acceptApplication', options).pipe(map(one(TopUpObject)));
  }

  postApplicationApplicationCreationForTopupByIdAndIndex(options: ApiCallOptions): Observable<TopUpObject> {
    return this.send('POST', '/{{id}}/applicationCreationForTopup/{{index}}', options).pipe(map(one(TopUpObject)));
  }

  getApplicationStreamDocumentByAppNumberAndCodeAndReferenceId(options: ApiCallOptions): Observable<TopUpObject> {
    return this.send('GET', '/streamDocument/{{appNumber}}/{{code}}/{{referenceId}}', options).pipe(
      map(one(TopUpObject)),
    );
  }

  /**
   * Begins a group under /cancel that repeats the create, read, patch, alive, pdf and stream
   * addresses of the base class. It is separate from the inherited cancelling by appNumber, which
   * is the one that FinanceApplicationFacade uses.
   */
  postApplicationCancel(options: ApiCallOptions): Observable<TopUpObject> {
    return this.send('POST', '/cancel', options).pipe(map(one(TopUpObject)));
  }

  getApplicationCancelById(options: ApiCallOptions): Observable<TopUpObject> {
    return this.send('GET', '/cancel/{{id}}', options).pipe(map(one(TopUpObject)));
  }

  patchApplicationCancelById(options: ApiCallOptions): Observable<TopUpObject> {
    return this.send('PATCH', '/cancel/{{id}}', options).pipe(map(one(TopUpObject)));
  }

  getApplicationCancelAlive(): Observable<TopUpObject[]> {
    return this.send('GET', '/cancel/alive').pipe(map(listOf(TopUpObject)));
  }

  getApplicationCancelPdfById(options: ApiCallOptions): Observable<TopUpObject> {
    return this.send('GET', '/cancel/{{id}}/pdf', options).pipe(map(one(TopUpObject)));
  }

  getApplicationCancelStreamDocumentByIdAndIndex(options: ApiCallOptions): Observable<TopUpObject> {
    return this.send('GET', '/cancel/{{id}}/streamDocument/{{index}}', options).pipe(map(one(TopUpObject)));
  }

  getApplicationLoanDependentsOptions(): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/loan/dependentsOptions').pipe(map(listOf(KeyDescriptionResponse)));
  }

  getApplicationLoanResidencyOptions(): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/loan/residencyOptions').pipe(map(listOf(KeyDescriptionResponse)));
  }

  getApplicationLoanTenorOptions(): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/loan/tenorOptions').pipe(map(listOf(KeyDescriptionResponse)));
  }

  getApplicationLoanVendors(): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/loan/vendors').pipe(map(listOf(KeyDescriptionResponse)));
  }
}
