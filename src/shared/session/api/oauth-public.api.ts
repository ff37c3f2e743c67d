import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { ValidateLoginResponse } from '#api/records/public/login';
import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest } from '#core/http/json-request';

/** The login with a password, a card or a fingerprint. */
@Injectable({ providedIn: 'root' })
export class OauthPublicApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  postToken(options: ApiCallOptions): Observable<ValidateLoginResponse> {
    const request = jsonRequest('POST', `${this.api.prefix}/public/v1/oauth/token`, options);
    return this.connection.request(request).pipe(map(({ json }) => new ValidateLoginResponse(json)));
  }
}
