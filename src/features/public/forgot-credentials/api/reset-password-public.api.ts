import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { CheckIdResponse, CheckIdResponseNew, CheckUserIdResponse } from '#api/records/public/registration';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** Who wants a new password. */
@Injectable({ providedIn: 'root' })
export class ResetPasswordPublicApi extends RestApi {
  protected readonly path = '/public/v1/resetPassword';

  postChooseType(options: ApiCallOptions): Observable<CheckIdResponse> {
    return this.send('POST', '/chooseType', options).pipe(map(one(CheckIdResponse)));
  }

  postId(options: ApiCallOptions): Observable<CheckIdResponseNew> {
    return this.send('POST', '/id', options).pipe(map(one(CheckIdResponseNew)));
  }

  postUserId(options: ApiCallOptions): Observable<CheckUserIdResponse> {
    return this.send('POST', '/userId', options).pipe(map(one(CheckUserIdResponse)));
  }
}
