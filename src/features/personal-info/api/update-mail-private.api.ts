import { Injectable } from '@angular/core';
import { RestApi } from '#core/http/rest-api';
import { type ApiCallOptions } from '#core/http/json-request';
import { Observable } from 'rxjs';
import { Response } from '#core/http/response';

/** Changes the email address. The path has no version. */
@Injectable({ providedIn: 'root' })
export class UpdateMailPrivateApi extends RestApi {
  protected readonly path = '/private/users/updateMail';

  putUpdateMail(options: ApiCallOptions): Observable<Response> {
    return this.send('PUT', '', options);
  }
}
