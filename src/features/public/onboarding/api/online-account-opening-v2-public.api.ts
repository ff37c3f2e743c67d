import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { OnlineAccountOpening } from '#api/records/public/account-opening';
import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest } from '#core/http/json-request';
import type { Response } from '#core/http/response';

/** What the identity service has confirmed, and the codes of people who become customers. */
@Injectable({ providedIn: 'root' })
export class OnlineAccountOpeningV2PublicApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  getRetrieveSession(options?: ApiCallOptions): Observable<OnlineAccountOpening> {
    return this.send('GET', '/retrieve_session', options).pipe(map(toRecord));
  }
  postElmInfo(options: ApiCallOptions): Observable<OnlineAccountOpening> {
    return this.send('POST', '/elm_info', options).pipe(map(toRecord));
  }
  postRequestOTP(options: ApiCallOptions): Observable<Response> {
    return this.send('POST', '/requestOTP/', options); // the bank knows it only with the closing slash
  }
  postValidateOTP(options: ApiCallOptions): Observable<unknown> {
    return this.send('POST', '/validateOTP', options).pipe(map(({ json }) => json));
  }
  postValidatePreliminaryForm(options: ApiCallOptions): Observable<unknown> {
    return this.send('POST', '/validate-preliminary-form', options).pipe(map(({ json }) => json));
  }

  private send(method: 'GET' | 'POST', path: string, options?: ApiCallOptions): Observable<Response> {
    const url = `${this.api.prefix}/public/v2/online_account_opening${path}`;
    return this.connection.request(jsonRequest(method, url, options));
  }
}

const toRecord = ({ json }: Response): OnlineAccountOpening => new OnlineAccountOpening(json);
