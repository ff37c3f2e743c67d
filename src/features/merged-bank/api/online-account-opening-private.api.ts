import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { OaoTundraStepRest } from '#api/records/public/account-opening';
import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest } from '#core/http/json-request';
import type { Response } from '#core/http/response';

/** How far a customer of the merged bank has come with bringing everything over. */
@Injectable({ providedIn: 'root' })
export class OnlineAccountOpeningPrivateApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  getCheckTundraStep(options: ApiCallOptions = {}): Observable<OaoTundraStepRest> {
    const request = jsonRequest(
      'GET',
      `${this.api.prefix}/private/v1/online_account_opening/check_tundra_step`,
      options,
    );
    return this.connection.request(request).pipe(map(({ json }) => new OaoTundraStepRest(json)));
  }

  postSaveTundraStep(options: ApiCallOptions): Observable<Response> {
    const url = `${this.api.prefix}/private/v1/online_account_opening/save_tundra_step`;
    return this.connection.request(jsonRequest('POST', url, options));
  }
}
