/*
 * Offers the calls for settling a home loan early and for requesting authorisation letters with
 * their fees and documents. Settlements and letters are two-phase resources made by the base
 * class; the methods beside them are plain GET requests. Each method maps its response to a typed
 * record, a list of records or a file, so callers do not handle raw responses.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { DocumentsForAccountNumberRest } from '#api/records/accounts/statements';
import {
  AuthTemplateDocDetailsRest,
  FetchFeeRest,
  RequestAuthorizationLetterRequest,
} from '#api/records/home-finance/authorisation-letters';
import { AfterSalesDetails, ApplyEarlySettlementRequest } from '#api/records/personal-finance/early-settlement';
import { type ApiCallOptions, fileOf, listOf, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** Early settlements and authorisation letters of home loans. */
@Injectable({ providedIn: 'root' })
export class AftersalesPrivateApi extends RestApi {
  /**
   * Stays above the resources below: initialisers run in order, so it is set by the time
   * `twoPhase` is called.
   */
  protected readonly path = '/private/v1/aftersales';

  /**
   * Pairs the record class of the request body with its path, as `letters` does on the next line.
   */
  readonly settlements = this.twoPhase(ApplyEarlySettlementRequest, '/applyEarlySettlement');
  readonly letters = this.twoPhase(RequestAuthorizationLetterRequest, '/request_authorization_letter');

  getApplyEarlySettlementDetailsRfAccountByRfAccountIndex(options: ApiCallOptions): Observable<AfterSalesDetails> {
    // `{{rfAccountIndex}}` is a placeholder in the path, so the caller has to supply that index in
    // `options`.
    return this.send('GET', '/applyEarlySettlement/details/rfAccount/{{rfAccountIndex}}', options).pipe(
      map(one(AfterSalesDetails)),
    );
  }
  getRequestAuthorizationLetterAuthLetters(): Observable<AuthTemplateDocDetailsRest[]> {
    // Takes no options, as the list of letter templates does not depend on an account.
    return this.send('GET', '/request_authorization_letter/auth_letters').pipe(map(listOf(AuthTemplateDocDetailsRest)));
  }
  getRequestAuthorizationLetterPdfAuthLetterById(options: ApiCallOptions): Observable<Blob> {
    // The body is a PDF and not JSON, so it is requested as a blob; `fileOf` then takes the file
    // from the response.
    return this.send('GET', '/request_authorization_letter/{{id}}/pdfAuthLetter', options, {
      responseType: 'blob',
    }).pipe(map(fileOf));
  }
  getRequestAuthorizationLetterChangeAuthLetterRfAccountByLetterIndexAndRfAccountIndex(
    options: ApiCallOptions,
  ): Observable<FetchFeeRest> {
    // The fee depends on both the letter and the account, so `options` must provide both indexes.
    return this.send(
      'GET',
      '/request_authorization_letter/change_auth_letter/{{letterIndex}}/rfAccount/{{rfAccountIndex}}',
      options,
    ).pipe(map(one(FetchFeeRest)));
  }
  getRequestAuthorizationLetterDocumentsRfAccountByRfAccountIndex(
    options: ApiCallOptions,
  ): Observable<DocumentsForAccountNumberRest[]> {
    // Lists the documents of one account. The download below needs the same account index together
    // with the index of a document.
    return this.send('GET', '/request_authorization_letter/documents/rfAccount/{{rfAccountIndex}}', options).pipe(
      map(listOf(DocumentsForAccountNumberRest)),
    );
  }
  getRequestAuthorizationLetterDownloadDocumentPdfRfAccountByRfAccountIndexAndDocumentIndex(
    options: ApiCallOptions,
  ): Observable<Blob> {
    // The document comes first in the path and the account second, the reverse of the method's
    // name. The placeholders go by name, so the order in `options` does not matter.
    return this.send(
      'GET',
      '/request_authorization_letter/download_document_pdf/{{documentIndex}}/rfAccount/{{rfAccountIndex}}',
      options,
      { responseType: 'blob' },
    ).pipe(map(fileOf));
  }
}
