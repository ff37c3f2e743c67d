import { inject } from '@angular/core';
import { map, type Observable } from 'rxjs';

import type { RecordClass } from '../records/record-base';
import type { TransactionRecord, TwoPhaseResource } from '../records/transaction-call';
import { API_PREFIX } from './api-prefix';
import { Connection } from './connection';
import { type ApiCallOptions, fileOf, jsonRequest, listOf, type RequestKind } from './json-request';
import type { RequestMethod } from './request';
import type { Response } from './response';

/** How a resource of two phases differs from the usual one. */
export interface TwoPhaseKind extends Pick<RequestKind, 'charset'> {
  /** In place of the service's path, for a resource of another version. */
  path?: string;
  /** The same for its GET by id and its receipt alone. */
  readPath?: string;
  /** False for a resource without a GET by id. */
  canRead?: boolean;
}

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
    return this.sendTo(method, this.path + below, options, kind);
  }

  /** A resource for `TransactionalUtil`: `readonly orders = this.twoPhase(Order, '/orders')`, declared after `path`. */
  protected twoPhase<R extends TransactionRecord>(
    Type: RecordClass<R>,
    below = '',
    { path = this.path, readPath = path, canRead = true, charset }: TwoPhaseKind = {},
  ): TwoPhaseResource<R> & { readonly alive: () => Observable<R[]> } {
    const resource = path + below;
    const readById = `${readPath}${below}/{{id}}`;
    const operation = (method: RequestMethod, address: string) => (options: ApiCallOptions) =>
      this.sendTo(method, address, options, { charset }).pipe(map(({ json }) => new Type(json)));
    return {
      resource,
      post: operation('POST', resource),
      patch: operation('PATCH', `${resource}/{{id}}`),
      read: canRead ? operation('GET', readById) : undefined,
      // The transactions that still wait for their confirmation.
      alive: () => this.sendTo('GET', `${resource}/alive`).pipe(map(listOf(Type))),
      receipt: (id, params) => {
        const options = { params: { ...params, id: id as string } };
        return this.sendTo('GET', `${readById}/pdf`, options, { responseType: 'blob' }).pipe(map(fileOf));
      },
    };
  }

  private sendTo(method: RequestMethod, path: string, options?: ApiCallOptions, kind?: RequestKind) {
    return this.connection.request(jsonRequest(method, this.api.prefix + path, options, kind));
  }
}
