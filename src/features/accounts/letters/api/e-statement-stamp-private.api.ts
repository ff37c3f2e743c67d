import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { EStatementStamp } from '#api/records/account-statements';
import { AuthDriveRest } from '#api/records/vehicle-services';
import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, fileOf, jsonRequest, listOf, type RequestKind } from '#core/http/json-request';
import type { RequestMethod } from '#core/http/request';
import type { Response } from '#core/http/response';

/** Letters about an account that carry the bank's stamp. */
@Injectable({ providedIn: 'root' })
export class EStatementStampPrivateApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  getAlive(options?: ApiCallOptions): Observable<EStatementStamp[]> {
    return this.send('GET', '/alive', options).pipe(map(listOf(EStatementStamp)));
  }
  getEStatementStampPrivateById(options: ApiCallOptions): Observable<EStatementStamp> {
    return this.send('GET', '/{{id}}', options).pipe(map(({ json }) => new EStatementStamp(json)));
  }
  patchEStatementStampPrivateById(options: ApiCallOptions): Observable<AuthDriveRest> {
    return this.send('PATCH', '/{{id}}', options).pipe(map(({ json }) => new AuthDriveRest(json)));
  }
  getDownloadPDFByTransactionId(options: ApiCallOptions): Observable<Blob> {
    return this.send('GET', '/{{transactionId}}/downloadPDF', options, { responseType: 'blob' }).pipe(map(fileOf));
  }
  getPdfByTransactionId(options: ApiCallOptions): Observable<Blob> {
    return this.send('GET', '/{{transactionId}}/pdf', options, { responseType: 'blob' }).pipe(map(fileOf));
  }
  postEStatementStampPrivate(options: ApiCallOptions): Observable<EStatementStamp> {
    return this.send('POST', '', options).pipe(map(({ json }) => new EStatementStamp(json)));
  }

  private send(
    method: RequestMethod,
    path: string,
    options?: ApiCallOptions,
    kind?: RequestKind,
  ): Observable<Response> {
    const url = `${this.api.prefix}/private/v1/eStatementStamp${path}`;
    return this.connection.request(jsonRequest(method, url, options, kind));
  }
}
