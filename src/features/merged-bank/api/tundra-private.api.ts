/*
 * Reads the saved answers with one request and writes them with another below the same private
 * path. Loading yields a typed record, while saving hands back the whole response, so its caller
 * has to read the body itself.
 */
import { Injectable } from '@angular/core';
import { map, Observable } from 'rxjs';

import { TundraAutosaveRest } from '#api/records/merged-bank/activation';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { Response } from '#core/http/response';
import { RestApi } from '#core/http/rest-api';

/** The answers of an activation that was interrupted. */
@Injectable({ providedIn: 'root' })
export class TundraPrivateApi extends RestApi {
  protected readonly path = '/private/v1/tundra';

  getLoad(options?: ApiCallOptions): Observable<TundraAutosaveRest> {
    return this.send('GET', '/load', options).pipe(map(one(TundraAutosaveRest)));
  }
  postSave(options: ApiCallOptions): Observable<Response> {
    return this.send('POST', '/save', options);
  }
}
