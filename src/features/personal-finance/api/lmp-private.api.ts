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

export type ChoiceList = 'commodityTypes' | 'grace_periods' | 'purposes' | 'residencyOptions' | 'tenors' | 'vendors';
/** How the addresses name the two kinds of application. */
export type ApplicationPath = 'new_pf' | 'topup';

/** Personal finance: running finances, pricing, applications, their documents and calls. */
@Injectable({ providedIn: 'root' })
export class LmpPrivateApi extends RestApi {
  protected readonly path = '/private/v1/lmp';

  readonly applications = {
    new_pf: this.twoPhase(PersonalFinanceApplicationLmp, '/loans/new_pf'),
    topup: this.twoPhase(PersonalFinanceApplicationLmp, '/loans/topup'),
  };
  readonly signatures = this.twoPhase(LoanDocumentsLmp, '/loans/documents/signature');

  getLoans(): Observable<LoanAccountDetailLmp[]> {
    return this.send('GET', '/loans').pipe(map(listOf(LoanAccountDetailLmp)));
  }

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

  getLoansAlive(): Observable<LoanDocumentsLmp[]> {
    return this.send('GET', '/loans/alive').pipe(map(listOf(LoanDocumentsLmp)));
  }

  getLoansOffers(): Observable<LoanOfferLmp[]> {
    return this.send('GET', '/loans/offers').pipe(map(listOf(LoanOfferLmp)));
  }

  getLoansChoices(list: ChoiceList): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', `/loans/${list}`).pipe(map(listOf(KeyDescriptionResponse)));
  }

  /** Whether the customer may apply without a salary certificate. */
  postLoansRisk(options: ApiCallOptions): Observable<boolean> {
    return this.send('POST', '/loans/risk', options).pipe(map(({ json }) => !!json));
  }

  postLoansInitialize(options: ApiCallOptions): Observable<LoanCalculatorInputLmp> {
    return this.send('POST', '/loans/initialize', options).pipe(map(one(LoanCalculatorInputLmp)));
  }

  postLoansCalculate(options: ApiCallOptions): Observable<PricingDetailsLmp> {
    return this.send('POST', '/loans/calculate', options).pipe(map(one(PricingDetailsLmp)));
  }

  getLoansGetPendingApplication(): Observable<PersonalFinanceApplicationLmp> {
    return this.send('GET', '/loans/getPendingApplication').pipe(map(one(PersonalFinanceApplicationLmp)));
  }

  postLoansSubmit(kind: ApplicationPath, options: ApiCallOptions): Observable<PersonalFinanceApplicationLmp> {
    return this.send('POST', `/loans/${kind}/submit`, options).pipe(map(one(PersonalFinanceApplicationLmp)));
  }

  getLoansApplicationsAlive(kind: ApplicationPath): Observable<PersonalFinanceApplicationLmp[]> {
    return this.send('GET', `/loans/${kind}/alive`).pipe(map(listOf(PersonalFinanceApplicationLmp)));
  }

  /** A record, not a file. */
  getLoansApplicationPdfById(kind: ApplicationPath, options: ApiCallOptions): Observable<TopUpObject> {
    return this.send('GET', `/loans/${kind}/{{id}}/pdf`, options).pipe(map(one(TopUpObject)));
  }

  getLoansDocumentsById(options: ApiCallOptions): Observable<GenerateDocument[]> {
    return this.send('GET', '/loans/{{id}}/documents', options).pipe(map(listOf(GenerateDocument)));
  }

  getLoansApplicationDocumentsByApplicationNumber(options: ApiCallOptions): Observable<GenerateDocument[]> {
    return this.send('GET', '/loans/application/{{applicationNumber}}/documents', options).pipe(
      map(listOf(GenerateDocument)),
    );
  }

  getLoansDocumentsDownloadByCodeAndReferenceId(options: ApiCallOptions): Observable<Blob> {
    return this.send('GET', '/loans/documents/download/{{code}}/{{referenceId}}', options, {
      responseType: 'blob',
    }).pipe(map(fileOf));
  }

  getLoansDocumentsZip(): Observable<Blob> {
    return this.send('GET', '/loans/documents/zip', {}, { responseType: 'blob' }).pipe(map(fileOf));
  }

  getLoansDocumentsSignatureSignDocumentByIdAndIndex(options: ApiCallOptions): Observable<LoanDocumentsLmp> {
    return this.send('GET', '/loans/documents/signature/{{id}}/sign_document/{{index}}', options).pipe(
      map(one(LoanDocumentsLmp)),
    );
  }

  postCommonsCallback(kind: ApplicationPath, options: ApiCallOptions): Observable<OutBoundCallDetails> {
    return this.send('POST', `/commons/callback_${kind}`, options).pipe(map(one(OutBoundCallDetails)));
  }

  getCreateLoginImages(): Observable<CommonImages[]> {
    return this.send('GET', '/create_login/images').pipe(map(listOf(CommonImages)));
  }
}
