import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { UrlResponse } from '#api/records/common/responses';
import { API_PREFIX } from '#core/http/api-prefix';
import { Connection } from '#core/http/connection';
import { type ApiCallOptions, jsonRequest } from '#core/http/json-request';

/** Where people prove to the national identity service who they are. */
@Injectable({ providedIn: 'root' })
export class SamlSignRequestPublic {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  getSamlSignRequestV2PublicByEnrollmentReference(options: ApiCallOptions): Observable<UrlResponse> {
    const request = jsonRequest('GET', `${this.api.prefix}/public/v2/samlSignRequest/{{enrollmentReference}}`, options);
    return this.connection.request(request).pipe(map(({ json }) => new UrlResponse(json)));
  }
}
