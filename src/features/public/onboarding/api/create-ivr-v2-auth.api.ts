import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { UserCreationRest } from '#api/records/public/registration';
import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest } from '#core/http/json-request';

/** Sets the phone-banking PIN of a customer of the merged bank, or of one who was away. */
@Injectable({ providedIn: 'root' })
export class CreateIvrV2AuthApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  postCreateIvrV2Auth(options: ApiCallOptions): Observable<UserCreationRest> {
    const request = jsonRequest('POST', `${this.api.prefix}/auth/v2/createIvr`, options);
    return this.connection.request(request).pipe(map(({ json }) => new UserCreationRest(json)));
  }
}
