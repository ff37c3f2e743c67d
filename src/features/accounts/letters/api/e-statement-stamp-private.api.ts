/*
 * Sends the requests for stamped letters, all under one path, and turns the answers into records
 * or files. The names in double braces within a path stand for values that the caller has to give
 * in the options. JSON answers are wrapped in a record class, while files are asked for as a blob.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { EStatementStamp } from '#api/records/accounts/statements';
import { AuthDriveRest } from '#api/records/vehicles/driving-authorisations';
import { type ApiCallOptions, fileOf, listOf } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** Letters about an account that carry the bank's stamp. */
@Injectable({ providedIn: 'root' })
export class EStatementStampPrivateApi extends RestApi {
  protected readonly path = '/private/v1/eStatementStamp';

  /**
   * The options may be left out, as this path has nothing to fill in.
   */
  getAlive(options?: ApiCallOptions): Observable<EStatementStamp[]> {
    return this.send('GET', '/alive', options).pipe(map(listOf(EStatementStamp)));
  }
  getEStatementStampPrivateById(options: ApiCallOptions): Observable<EStatementStamp> {
    return this.send('GET', '/{{id}}', options).pipe(map(({ json }) => new EStatementStamp(json)));
  }
  /**
   * Answers with an AuthDriveRest, unlike reading and creating, so the result cannot be used as
   * the letter's record.
   */
  patchEStatementStampPrivateById(options: ApiCallOptions): Observable<AuthDriveRest> {
    return this.send('PATCH', '/{{id}}', options).pipe(map(({ json }) => new AuthDriveRest(json)));
  }
  getDownloadPDFByTransactionId(options: ApiCallOptions): Observable<Blob> {
    return this.send('GET', '/{{transactionId}}/downloadPDF', options, { responseType: 'blob' }).pipe(map(fileOf));
  }
  getPdfByTransactionId(options: ApiCallOptions): Observable<Blob> {
    return this.send('GET', '/{{transactionId}}/pdf', options, { responseType: 'blob' }).pipe(map(fileOf));
  }
  /**
   * The empty path posts to the base path itself.
   */
  postEStatementStampPrivate(options: ApiCallOptions): Observable<EStatementStamp> {
    return this.send('POST', '', options).pipe(map(({ json }) => new EStatementStamp(json)));
  }
}
