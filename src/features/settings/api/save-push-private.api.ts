import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';

import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest } from '#core/http/json-request';
import type { Response } from '#core/http/response';

@Injectable({ providedIn: 'root' })
export class SavePushPrivateApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  /** Tells the bank the new push token of a phone that it knows. */
  postSavePushPrivate(options: ApiCallOptions): Observable<Response> {
    return this.connection.request(jsonRequest('POST', `${this.api.prefix}/private/v1/savePush`, options));
  }
}
