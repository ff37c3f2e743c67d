import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { OnlineAccountOpening } from '#api/records/public/account-opening';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { type Response } from '#core/http/response';
import { RestApi } from '#core/http/rest-api';

/** What the identity service has confirmed, and the codes of people who become customers. */
@Injectable({ providedIn: 'root' })
export class OnlineAccountOpeningV2PublicApi extends RestApi {
  protected readonly path = '/public/v2/online_account_opening';

  getRetrieveSession(options?: ApiCallOptions): Observable<OnlineAccountOpening> {
    return this.send('GET', '/retrieve_session', options).pipe(map(one(OnlineAccountOpening)));
  }
  postElmInfo(options: ApiCallOptions): Observable<OnlineAccountOpening> {
    return this.send('POST', '/elm_info', options).pipe(map(one(OnlineAccountOpening)));
  }
  postRequestOTP(options: ApiCallOptions): Observable<Response> {
    return this.send('POST', '/requestOTP/', options); // the bank knows it only with the closing slash
  }
  /** Prefer `postRequestOTP`: addresses end up in logs. */
  getRequestOTPByMobile(options: ApiCallOptions): Observable<Response> {
    return this.send('GET', '/requestOTP/{{mobile}}', options);
  }
  postValidateOTP(options: ApiCallOptions): Observable<unknown> {
    return this.send('POST', '/validateOTP', options).pipe(map(({ json }) => json));
  }
  postValidatePreliminaryForm(options: ApiCallOptions): Observable<unknown> {
    return this.send('POST', '/validate-preliminary-form', options).pipe(map(({ json }) => json));
  }
}

/** Makes a customer of somebody who has proved who they are. */
@Injectable({ providedIn: 'root' })
export class OnlineAccountOpeningV2AuthApi extends RestApi {
  protected readonly path = '/auth/v2/online_account_opening';

  postOnlineAccountOpeningV2Auth(options: ApiCallOptions): Observable<OnlineAccountOpening> {
    return this.send('POST', '', options).pipe(map(one(OnlineAccountOpening)));
  }
}
