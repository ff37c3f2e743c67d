/*
 * Maps the personal finance endpoints to typed calls. Each method sends one request through
 * RestApi and converts the answer with one, listOf or fileOf, for a single record, a list or a
 * binary file; the risk check is reduced to a boolean instead. Placeholders in double braces stand
 * for values the caller has to supply through options. The class keeps no results, so holding on
 * to answers is up to the caller.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { OutBoundCallDetails } from '#api/records/common/call-backs';
import { GenerateDocument } from '#api/records/common/documents';
import { CommonImages } from '#api/records/common/images';
import { KeyDescriptionResponse } from '#api/records/common/key-description';
import { PersonalFinanceApplicationLmp, PricingDetailsLmp } from '#api/records/personal-finance/applications';
import { LoanAccountDetailLmp } from '#api/records/personal-finance/loans';
import { LoanCalculatorInputLmp, LoanDocumentsLmp, LoanOfferLmp } from '#api/records/personal-finance/offers';
import { TopUpObject } from '#api/records/personal-finance/top-up';
import { type ApiCallOptions, fileOf, listOf, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** Personal finance: running finances, pricing, applications, their documents and calls. */
@Injectable({ providedIn: 'root' })
export class LmpPrivateApi extends RestApi {
  protected readonly path = '/private/v1/lmp';

  /**
   * Class fields are initialised from top to bottom, so path already has its value when twoPhase
   * runs. Keep these three below it.
   */
  readonly newFinances = this.twoPhase(PersonalFinanceApplicationLmp, '/loans/new_pf');
  readonly topUps = this.twoPhase(PersonalFinanceApplicationLmp, '/loans/topup');
  readonly signatures = this.twoPhase(LoanDocumentsLmp, '/loans/documents/signature');

  getLoans(): Observable<LoanAccountDetailLmp[]> {
    return this.send('GET', '/loans').pipe(map(listOf(LoanAccountDetailLmp)));
  }

  /**
   * Returns the same record type as the list calls, so a detailed finance can stand in for a
   * listed one.
   */
  getLoansById(options: ApiCallOptions): Observable<LoanAccountDetailLmp> {
    return this.send('GET', '/loans/{{id}}', options).pipe(map(one(LoanAccountDetailLmp)));
  }

  getLoansArchived(): Observable<LoanAccountDetailLmp[]> {
    return this.send('GET', '/loans/archived').pipe(map(listOf(LoanAccountDetailLmp)));
  }

  getLoansFullyPaid(): Observable<LoanAccountDetailLmp[]> {
    return this.send('GET', '/loans/fully_paid').pipe(map(listOf(LoanAccountDetailLmp)));
  }

  getLoansSettlement(): Observable<LoanAccountDetailLmp[]> {
    return this.send('GET', '/loans/settlement').pipe(map(listOf(LoanAccountDetailLmp)));
  }

  /**
   * Yields LoanDocumentsLmp, unlike the neighbouring lists of LoanAccountDetailLmp, so the results
   * are not interchangeable.
   */
  getLoansAlive(): Observable<LoanDocumentsLmp[]> {
    return this.send('GET', '/loans/alive').pipe(map(listOf(LoanDocumentsLmp)));
  }

  getLoansOffers(): Observable<LoanOfferLmp[]> {
    return this.send('GET', '/loans/offers').pipe(map(listOf(LoanOfferLmp)));
  }

  /**
   * This and the following option lists share one key-and-description record, so callers can treat
   * them alike.
   */
  getLoansCommodityTypes(): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/loans/commodityTypes').pipe(map(listOf(KeyDescriptionResponse)));
  }

  getLoansGracePeriods(): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/loans/grace_periods').pipe(map(listOf(KeyDescriptionResponse)));
  }

  getLoansPurposes(): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/loans/purposes').pipe(map(listOf(KeyDescriptionResponse)));
  }

  getLoansResidencyOptions(): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/loans/residencyOptions').pipe(map(listOf(KeyDescriptionResponse)));
  }

  getLoansTenors(): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/loans/tenors').pipe(map(listOf(KeyDescriptionResponse)));
  }

  getLoansVendors(): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/loans/vendors').pipe(map(listOf(KeyDescriptionResponse)));
  }

  /** Whether the customer may apply without a salary certificate. */
  postLoansRisk(options: ApiCallOptions): Observable<boolean> {
    // Only truthiness counts: false, null, 0 and an empty string give false, while any object
    // gives true, even an empty one.
    return this.send('POST', '/loans/risk', options).pipe(map(({ json }) => !!json));
  }

  /**
   * The answer is calculator input, whereas postLoansCalculate returns the pricing itself.
   */
  postLoansInitialize(options: ApiCallOptions): Observable<LoanCalculatorInputLmp> {
    return this.send('POST', '/loans/initialize', options).pipe(map(one(LoanCalculatorInputLmp)));
  }

  postLoansCalculate(options: ApiCallOptions): Observable<PricingDetailsLmp> {
    return this.send('POST', '/loans/calculate', options).pipe(map(one(PricingDetailsLmp)));
  }

  getLoansGetPendingApplication(): Observable<PersonalFinanceApplicationLmp> {
    return this.send('GET', '/loans/getPendingApplication').pipe(map(one(PersonalFinanceApplicationLmp)));
  }

  /**
   * A plain request, separate from the two-phase newFinances on the parent path. Top-ups are split
   * the same way.
   */
  postLoansNewPfSubmit(options: ApiCallOptions): Observable<PersonalFinanceApplicationLmp> {
    return this.send('POST', '/loans/new_pf/submit', options).pipe(map(one(PersonalFinanceApplicationLmp)));
  }

  postLoansTopupSubmit(options: ApiCallOptions): Observable<PersonalFinanceApplicationLmp> {
    return this.send('POST', '/loans/topup/submit', options).pipe(map(one(PersonalFinanceApplicationLmp)));
  }

  /** A record, not a file. */
  getLoansNewPfPdfById(options: ApiCallOptions): Observable<TopUpObject> {
    return this.send('GET', '/loans/new_pf/{{id}}/pdf', options).pipe(map(one(TopUpObject)));
  }

  /** A record, not a file. */
  getLoansTopupPdfById(options: ApiCallOptions): Observable<TopUpObject> {
    return this.send('GET', '/loans/topup/{{id}}/pdf', options).pipe(map(one(TopUpObject)));
  }

  /**
   * Looks documents up by id; the next method does so by application number. The two keys are not
   * interchangeable.
   */
  getLoansDocumentsById(options: ApiCallOptions): Observable<GenerateDocument[]> {
    return this.send('GET', '/loans/{{id}}/documents', options).pipe(map(listOf(GenerateDocument)));
  }

  getLoansApplicationDocumentsByApplicationNumber(options: ApiCallOptions): Observable<GenerateDocument[]> {
    return this.send('GET', '/loans/application/{{applicationNumber}}/documents', options).pipe(
      map(listOf(GenerateDocument)),
    );
  }

  /**
   * Needs both code and referenceId. The blob response type keeps the body binary, since reading
   * it as JSON or text would fail or corrupt the file.
   */
  getLoansDocumentsDownloadByCodeAndReferenceId(options: ApiCallOptions): Observable<Blob> {
    return this.send('GET', '/loans/documents/download/{{code}}/{{referenceId}}', options, {
      responseType: 'blob',
    }).pipe(map(fileOf));
  }

  getLoansDocumentsZip(): Observable<Blob> {
    // The empty options object holds the third position so that the response type lands in the
    // fourth. No parameters are sent, so the caller cannot choose which documents go into the
    // archive.
    return this.send('GET', '/loans/documents/zip', {}, { responseType: 'blob' }).pipe(map(fileOf));
  }

  /**
   * Signing data is fetched one document at a time, so the caller has to step through the indexes.
   * The record is the one the two-phase signatures use.
   */
  getLoansDocumentsSignatureSignDocumentByIdAndIndex(options: ApiCallOptions): Observable<LoanDocumentsLmp> {
    return this.send('GET', '/loans/documents/signature/{{id}}/sign_document/{{index}}', options).pipe(
      map(one(LoanDocumentsLmp)),
    );
  }

  /**
   * Sits under this class's own path, apart from the callback_new_pf calls in ActivationCallApi
   * and ApplicationActionsApi, and is read as OutBoundCallDetails where those return
   * CommonsCallbackRequest.
   */
  postCommonsCallbackNewPf(options: ApiCallOptions): Observable<OutBoundCallDetails> {
    return this.send('POST', '/commons/callback_new_pf', options).pipe(map(one(OutBoundCallDetails)));
  }

  /**
   * Top-ups have their own address here, while the other two classes use callback_new_pf for them
   * as well.
   */
  postCommonsCallbackTopup(options: ApiCallOptions): Observable<OutBoundCallDetails> {
    return this.send('POST', '/commons/callback_topup', options).pipe(map(one(OutBoundCallDetails)));
  }

  getCreateLoginImages(): Observable<CommonImages[]> {
    return this.send('GET', '/create_login/images').pipe(map(listOf(CommonImages)));
  }
}
