/*
 * Holds the two requests that lead to a chat address. `LiveChatFacade` chains them: the token in
 * the answer of `postGenerate` becomes the query of `getUrl`. They sit in two classes because a
 * class has one base `path`, and these two differ.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { EGainGenerateResponse, EGainUrl } from '#api/records/relationship-manager/video-calls';
import { type ApiCallOptions, one } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** Begins a chat with the bank. */
@Injectable({ providedIn: 'root' })
export class EGainApi extends RestApi {
  protected readonly path = '/private/eGain';

  postGenerate(options: ApiCallOptions): Observable<EGainGenerateResponse> {
    return this.send('POST', '/generate', options).pipe(map(one(EGainGenerateResponse)));
  }
}

/** Provides the address of the live chat. */
@Injectable({ providedIn: 'root' })
export class EGainPrivateApi extends RestApi {
  protected readonly path = '/private/v1/eGain';

  /**
   * The caller hands in the token as a query value; nothing here remembers it from `postGenerate`.
   */
  getUrl(options: ApiCallOptions): Observable<EGainUrl> {
    return this.send('GET', '/url', options).pipe(map(one(EGainUrl)));
  }
}
