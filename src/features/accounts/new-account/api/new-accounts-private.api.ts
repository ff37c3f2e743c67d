import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { CheckNewAccountOpeningResponse, NewAccountOpeningRequest } from '#api/records/accounts/opening';
import { type ApiCallOptions, fileOf, listOf } from '#core/http/json-request';
import type { Response } from '#core/http/response';
import { RestApi } from '#core/http/rest-api';

/** Opens further accounts, current ones and gold accounts. */
@Injectable({ providedIn: 'root' })
export class NewAccountsPrivateApi extends RestApi {
  protected readonly path = '/private/v1/newAccounts';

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
}

const toOpening = ({ json }: Response) => new NewAccountOpeningRequest(json);
