/*
 * Lists the customer's contract documents and fetches one of them as a PDF, both by GET below one
 * base path. The facade takes a document's index from the list and hands it back to get the file.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { DocumentsForAccountNumberRest } from '#api/records/accounts/statements';
import { type ApiCallOptions, fileOf, listOf } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** The customer's contract documents. */
@Injectable({ providedIn: 'root' })
export class DownloadContractListPrivateApi extends RestApi {
  protected readonly path = '/private/v1/downloadContractList';

  getDocs(): Observable<DocumentsForAccountNumberRest[]> {
    return this.send('GET', '/docs').pipe(map(listOf(DocumentsForAccountNumberRest)));
  }
  /**
   * The params must carry documentIndex for the placeholder; the blob response type keeps the PDF
   * from being read as JSON.
   */
  getDownloadDocumentPdfByDocumentIndex(options: ApiCallOptions): Observable<Blob> {
    return this.send('GET', '/download_document_pdf/{{documentIndex}}', options, { responseType: 'blob' }).pipe(
      map(fileOf),
    );
  }
}
