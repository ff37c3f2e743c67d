import { Injectable } from '@angular/core';
import type { Observable } from 'rxjs';

import { type ApiCallOptions } from '#core/http/json-request';
import type { Response } from '#core/http/response';
import { RestApi } from '#core/http/rest-api';

@Injectable({ providedIn: 'root' })
export class SavePushPrivateApi extends RestApi {
  protected readonly path = '/private/v1/savePush';

  /** Tells the bank the new push token of a phone that it knows. */
  postSavePushPrivate(options: ApiCallOptions): Observable<Response> {
    return this.send('POST', '', options);
  }
}
