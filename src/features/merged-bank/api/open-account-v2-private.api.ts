import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest } from '#core/http/json-request';

/** The bank's checks before an account is opened. */
@Injectable({ providedIn: 'root' })
export class OpenAccountV2PrivateApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  /** The answer as it comes: a JSON object with a `text`, or plain text. */
  getCheckPepStatus(options: ApiCallOptions = {}): Observable<unknown> {
    const request = jsonRequest('GET', `${this.api.prefix}/private/v2/open_account/check_pep_status`, options);
    return this.connection.request(request).pipe(map(({ json }) => json));
  }
}
