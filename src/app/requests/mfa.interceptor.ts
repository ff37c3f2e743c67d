/*
 * Remembers the second-factor token from the bank's latest answer that carried one, success or
 * error, and sends it with later requests of the listed methods. The token is the only state: a
 * newer one replaces it, and the end of the session empties it.
 */
import { type Observable, of } from 'rxjs';

import { Interceptor } from '#core/http/interceptor';
import type { Request } from '#core/http/request';
import type { Response } from '#core/http/response';
import type { SessionEnd } from '#shared/session/session-end';
import { settings } from '#shared/settings';

import { withHeader } from './request-util';

const HEADER = 'x-mfa-token';

/** Tells the bank which pending transaction a second factor is for. */
export class MfaInterceptor extends Interceptor {
  /**
   * Empty means that there is no token, and shouldInterceptRequest then leaves the request without
   * the header.
   */
  private token = '';

  constructor({ ended$ }: SessionEnd) {
    super(40);
    ended$.subscribe(() => (this.token = ''));
  }

  override shouldInterceptRequest({ method }: Request): boolean {
    return this.token !== '' && settings.requests.mfaMethods.includes(method);
  }
  override request(request: Request): Observable<Request> {
    return of(withHeader(request, HEADER, this.token));
  }

  override shouldInterceptResponse({ headers }: Response): boolean {
    return !!headers[HEADER];
  }
  /**
   * A refusal can bring the token as well, so errors take the same path as answers.
   */
  override shouldInterceptError(answer: Response): boolean {
    return this.shouldInterceptResponse(answer);
  }
  override response(answer: Response): Observable<Response> {
    this.token = answer.headers[HEADER];
    return of(answer);
  }
  override error(answer: Response): Observable<Response> {
    return this.response(answer);
  }
}
