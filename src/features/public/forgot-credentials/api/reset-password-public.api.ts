import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { CheckIdResponse, CheckIdResponseNew, CheckUserIdResponse } from '#api/records/public/registration';
import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest } from '#core/http/json-request';

/** Who wants a new password. */
@Injectable({ providedIn: 'root' })
export class ResetPasswordPublicApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  postChooseType(options: ApiCallOptions): Observable<CheckIdResponse> {
    const request = jsonRequest('POST', `${this.api.prefix}/public/v1/resetPassword/chooseType`, options);
    return this.connection.request(request).pipe(map(({ json }) => new CheckIdResponse(json)));
  }

  postId(options: ApiCallOptions): Observable<CheckIdResponseNew> {
    const request = jsonRequest('POST', `${this.api.prefix}/public/v1/resetPassword/id`, options);
    return this.connection.request(request).pipe(map(({ json }) => new CheckIdResponseNew(json)));
  }

  postUserId(options: ApiCallOptions): Observable<CheckUserIdResponse> {
    const request = jsonRequest('POST', `${this.api.prefix}/public/v1/resetPassword/userId`, options);
    return this.connection.request(request).pipe(map(({ json }) => new CheckUserIdResponse(json)));
  }
}
