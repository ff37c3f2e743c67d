import { inject } from '@angular/core';
import type { Observable } from 'rxjs';

import { API_PREFIX } from './api-prefix';
import { Connection } from './connection';
import { type ApiCallOptions, jsonRequest, type RequestKind } from './json-request';
import type { RequestMethod } from './request';
import type { Response } from './response';

/** The base of a REST service with several operations below one path. */
export abstract class RestApi {
  private readonly connection = inject(Connection);
  private readonly api = inject(API_PREFIX);

  /** Where the resources lie, such as "/private/v1/bills". */
  protected abstract readonly path: string;

  /** `below` is what follows the path, with placeholders like `{{id}}`. */
  protected send(
    method: RequestMethod,
    below: string,
    options?: ApiCallOptions,
    kind?: RequestKind,
  ): Observable<Response> {
    return this.connection.request(jsonRequest(method, this.api.prefix + this.path + below, options, kind));
  }
}
