/*
 * Sends the logout request and hands on the whole response; LoginFacade waits at most five seconds
 * for it and ends the session even after an error.
 */
import { Injectable } from '@angular/core';
import type { Observable } from 'rxjs';

import type { ApiCallOptions } from '#core/http/json-request';
import type { Response } from '#core/http/response';
import { RestApi } from '#core/http/rest-api';

@Injectable({ providedIn: 'root' })
export class LogoutApi extends RestApi {
  protected readonly path = '/public/logout';

  getLogout(options?: ApiCallOptions): Observable<Response> {
    return this.send('GET', '', options);
  }
}
