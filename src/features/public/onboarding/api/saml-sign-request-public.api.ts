import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { UrlResponse } from '#api/records/common/responses';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** Where people prove to the national identity service who they are. */
@Injectable({ providedIn: 'root' })
export class SamlSignRequestPublic extends RestApi {
  protected readonly path = '/public/v2/samlSignRequest';

  getSamlSignRequestV2PublicByEnrollmentReference(options: ApiCallOptions): Observable<UrlResponse> {
    return this.send('GET', '/{{enrollmentReference}}', options).pipe(map(one(UrlResponse)));
  }
}
