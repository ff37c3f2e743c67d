/*
 * Sends a new email address with one PUT and hands back the bare response. EmailFacade supplies
 * the body and updates its own state once this succeeds.
 */
import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';

import { type ApiCallOptions } from '#core/http/json-request';
import { Response } from '#core/http/response';
import { RestApi } from '#core/http/rest-api';

/** Changes the email address. The path has no version. */
@Injectable({ providedIn: 'root' })
export class UpdateMailPrivateApi extends RestApi {
  protected readonly path = '/private/users/updateMail';

  putUpdateMail(options: ApiCallOptions): Observable<Response> {
    return this.send('PUT', '', options);
  }
}
