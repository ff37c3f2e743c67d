import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { CheckNewAccountOpeningResponse, NewAccountOpeningRequest } from '#api/records/account-services';
import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, fileOf, jsonRequest, listOf, type RequestKind } from '#core/http/json-request';
import type { RequestMethod } from '#core/http/request';
import type { Response } from '#core/http/response';

/** Opens further accounts, current ones and gold accounts. */
@Injectable({ providedIn: 'root' })
export class NewAccountsPrivateApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  /** The openings that wait for their confirmation. */
  getAlive(options?: ApiCallOptions): Observable<NewAccountOpeningRequest[]> {
    return this.send('GET', '/alive', options).pipe(map(listOf(NewAccountOpeningRequest)));
  }
  /** Whether the customer may open an account; the bank refuses if not. */
  getCheck(options: ApiCallOptions): Observable<CheckNewAccountOpeningResponse> {
    return this.send('GET', '/check', options).pipe(map(({ json }) => new CheckNewAccountOpeningResponse(json)));
  }
  postNewAccountsPrivate(options: ApiCallOptions): Observable<NewAccountOpeningRequest> {
    return this.send('POST', '', options).pipe(map(toOpening));
  }
  getNewAccountsPrivateById(options: ApiCallOptions): Observable<NewAccountOpeningRequest> {
    return this.send('GET', '/{{id}}', options).pipe(map(toOpening));
  }
  patchNewAccountsPrivateById(options: ApiCallOptions): Observable<NewAccountOpeningRequest> {
    return this.send('PATCH', '/{{id}}', options).pipe(map(toOpening));
  }
  getPdfById(options: ApiCallOptions): Observable<Blob> {
    return this.send('GET', '/{{id}}/pdf', options, { responseType: 'blob' }).pipe(map(fileOf));
  }

  private send(
    method: RequestMethod,
    path: string,
    options?: ApiCallOptions,
    kind?: RequestKind,
  ): Observable<Response> {
    const url = `${this.api.prefix}/private/v1/newAccounts${path}`;
    return this.connection.request(jsonRequest(method, url, options, kind));
  }
}

const toOpening = ({ json }: Response) => new NewAccountOpeningRequest(json);
