import { Injectable } from '@angular/core';
import type { Observable } from 'rxjs';

import type { ApiCallOptions } from '#core/http/json-request';
import type { Response } from '#core/http/response';
import { RestApi } from '#core/http/rest-api';

/** Gives an existing customer another user name before the login. */
@Injectable({ providedIn: 'root' })
export class ChangeUserIdAuthApi extends RestApi {
  protected readonly path = '/auth/v1/change_user_id';

  postChangeUserIdAuth(options: ApiCallOptions): Observable<Response> {
    return this.send('POST', '', options);
  }
}
