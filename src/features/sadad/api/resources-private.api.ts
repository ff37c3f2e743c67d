/*
 * Fetches a biller's logo as a Blob: the caller's params fill the group and biller placeholders of
 * the path, send asks for a blob, and fileOf maps the answer.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { type ApiCallOptions, fileOf } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** Pictures that the bank keeps. */
@Injectable({ providedIn: 'root' })
export class ResourcesPrivateApi extends RestApi {
  protected readonly path = '/private/v1/resources';

  getBillerLogo(options: ApiCallOptions): Observable<Blob> {
    return this.send('GET', '/billerLogos/{{serviceGroupId}}/{{billerId}}', options, { responseType: 'blob' }).pipe(
      map(fileOf),
    );
  }
}
