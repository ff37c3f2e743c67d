/*
 * Posts a login request to the token path and turns the JSON answer into a ValidateLoginResponse.
 * LoginFacade reads skipMFA from it to decide whether a one-time code is still owed.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { ValidateLoginResponse } from '#api/records/public/login';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** The login with a password, a card or a fingerprint. */
@Injectable({ providedIn: 'root' })
export class OauthPublicApi extends RestApi {
  protected readonly path = '/public/v1/oauth';

  postToken(options: ApiCallOptions): Observable<ValidateLoginResponse> {
    return this.send('POST', '/token', options).pipe(map(one(ValidateLoginResponse)));
  }
}
