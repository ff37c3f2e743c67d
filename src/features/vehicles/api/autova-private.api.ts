/*
 * Sends the calls for authorisations, their fees, certificates and documents, and turns each
 * answer into a record, a list or a file with `one`, `listOf` or `fileOf`. A letter needs an order
 * of calls: load the information, run `authorisations` with it, then download the PDF by
 * transaction id. The class itself keeps no results between calls.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { DocumentsForAccountNumberRest } from '#api/records/accounts/statements';
import { KeyDescriptionResponse } from '#api/records/common/key-description';
import { AuthTemplateDocDetailsRest, FetchFeeRest } from '#api/records/home-finance/authorisation-letters';
import { ComplaintRequestStatus } from '#api/records/incidents/complaints';
import { AuthDriveRest } from '#api/records/vehicles/driving-authorisations';
import { type ApiCallOptions, fileOf, listOf, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

import { keepPaid } from './keep-paid';

/** Driving authorisations of a leased car: the local letter, and countries outside the GCC. */
@Injectable({ providedIn: 'root' })
export class AutovaPrivateApi extends RestApi {
  protected readonly path = '/private/v1/autova';

  /**
   * Wrapped so that a cancel first reads the request and fails if it has a `feeJournalId`. The
   * bare two-phase resource would send the cancel without that check.
   */
  readonly authorisations = keepPaid(this.twoPhase(AuthDriveRest));

  getLoadByAccountIndex(options: ApiCallOptions): Observable<AuthDriveRest> {
    // The driver facade copies this record into its letter request, so a field loaded here goes
    // back to the bank unless `letterRequest` replaces it.
    return this.send('GET', '/load/{{accountIndex}}', options).pipe(map(one(AuthDriveRest)));
  }
  getDownloadAuthDrivePDFByTransactionId(options: ApiCallOptions): Observable<Blob> {
    // The blob response type and `fileOf` belong together: a PDF can not be read as JSON.
    return this.send('GET', '/{{transactionId}}/downloadAuthDrivePDF', options, { responseType: 'blob' }).pipe(
      map(fileOf),
    );
  }
  getDownloadAbroadForm(): Observable<Blob> {
    // The empty object fills the place of the call options, so that the response type stays the
    // fourth argument.
    return this.send('GET', '/download/abroadForm', {}, { responseType: 'blob' }).pipe(map(fileOf));
  }
  postFeeFetchWithPeriod(options: ApiCallOptions): Observable<FetchFeeRest> {
    return this.send('POST', '/fee/fetch/withPeriod', options).pipe(map(one(FetchFeeRest)));
  }
  /** The bank takes the fee each time that it is asked. */
  postNonGccPayLoanByAccountIndex(options: ApiCallOptions): Observable<ComplaintRequestStatus> {
    // A retry is therefore a second charge, so no caller may repeat this call by itself after an
    // unclear answer.
    return this.send('POST', '/nonGcc/payLoan/{{accountIndex}}', options).pipe(map(one(ComplaintRequestStatus)));
  }
  postUploadInsuranceCertificate(options: ApiCallOptions): Observable<ComplaintRequestStatus> {
    return this.send('POST', '/uploadInsuranceCertificate', options).pipe(map(one(ComplaintRequestStatus)));
  }
  postUploadSalaryCertificate(options: ApiCallOptions): Observable<ComplaintRequestStatus> {
    return this.send('POST', '/uploadSalaryCertificate', options).pipe(map(one(ComplaintRequestStatus)));
  }
  getLetters(): Observable<AuthTemplateDocDetailsRest> {
    return this.send('GET', '/letters').pipe(map(one(AuthTemplateDocDetailsRest)));
  }
  getPeriods(): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/periods').pipe(map(listOf(KeyDescriptionResponse)));
  }
  getDocumentsByAccountIndex(options: ApiCallOptions): Observable<DocumentsForAccountNumberRest[]> {
    return this.send('GET', '/documents/{{accountIndex}}', options).pipe(map(listOf(DocumentsForAccountNumberRest)));
  }
  getDocumentsDownloadAlAccountByAccountIndexAndDocumentIndex(options: ApiCallOptions): Observable<Blob> {
    // The document stands before the account here, the reverse of the method's name. The params
    // need both `documentIndex` and `accountIndex`.
    const below = '/documents/download/{{documentIndex}}/alAccount/{{accountIndex}}';
    return this.send('GET', below, options, { responseType: 'blob' }).pipe(map(fileOf));
  }
  getFeeFetchByAccountIndexAndPeriod(options: ApiCallOptions): Observable<FetchFeeRest> {
    // The period is part of this path; the POST to `/fee/fetch/{{accountIndex}}` has only the
    // account there.
    return this.send('GET', '/fee/fetch/{{accountIndex}}/{{period}}', options).pipe(map(one(FetchFeeRest)));
  }
  postFeeFetchByAccountIndex(options: ApiCallOptions): Observable<FetchFeeRest> {
    return this.send('POST', '/fee/fetch/{{accountIndex}}', options).pipe(map(one(FetchFeeRest)));
  }
}
