import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { UserCreationRest } from '#api/records/public/registration';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** Sets the phone-banking PIN of a new customer. */
@Injectable({ providedIn: 'root' })
export class CreateIvrAuthApi extends RestApi {
  protected readonly path = '/auth/v1/createIvr';

  postCreateIvrAuth(options: ApiCallOptions): Observable<unknown> {
    return this.send('POST', '', options).pipe(map(({ json }) => json));
  }
}

/** Sets the phone-banking PIN of a customer of the merged bank, or of one who was away. */
@Injectable({ providedIn: 'root' })
export class CreateIvrV2AuthApi extends RestApi {
  protected readonly path = '/auth/v2/createIvr';

  postCreateIvrV2Auth(options: ApiCallOptions): Observable<UserCreationRest> {
    return this.send('POST', '', options).pipe(map(one(UserCreationRest)));
  }
}
