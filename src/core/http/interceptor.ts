import { Observable, of } from 'rxjs';

import type { Request } from './request';
import type { Response } from './response';

/**
 * Takes part in every call of the connection. An interceptor overrides what it needs and says in the
 * matching `should…` operation which requests or responses it wants. It may emit later; the call waits.
 */
export class Interceptor {
  private rank = 0;

  constructor(priority: number) {
    this.priority = priority;
  }

  /** The higher, the earlier. */
  get priority(): number {
    return this.rank;
  }
  set priority(priority: number) {
    if (typeof priority === 'number') this.rank = priority;
  }

  request(request: Request): Observable<Request> {
    return of(request);
  }
  response(answer: Response): Observable<Response> {
    return of(answer);
  }
  /** An error response that comes back with `isError` false counts as a success. */
  error(answer: Response): Observable<Response> {
    return of(answer);
  }

  shouldInterceptRequest(_request: Request): boolean {
    return false;
  }
  shouldInterceptResponse(_answer: Response): boolean {
    return false;
  }
  shouldInterceptError(_answer: Response): boolean {
    return false;
  }
}
