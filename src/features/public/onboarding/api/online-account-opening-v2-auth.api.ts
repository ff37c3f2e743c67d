import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { OnlineAccountOpening } from '#api/records/public/account-opening';
import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest } from '#core/http/json-request';

/** Makes a customer of somebody who has proved who they are. */
@Injectable({ providedIn: 'root' })
export class OnlineAccountOpeningV2AuthApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  postOnlineAccountOpeningV2Auth(options: ApiCallOptions): Observable<OnlineAccountOpening> {
    const request = jsonRequest('POST', `${this.api.prefix}/auth/v2/online_account_opening`, options);
    return this.connection.request(request).pipe(map(({ json }) => new OnlineAccountOpening(json)));
  }
}
