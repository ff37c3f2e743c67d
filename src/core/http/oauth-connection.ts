import {
  AsyncSubject,
  catchError,
  concatMap,
  defer,
  finalize,
  map,
  Observable,
  takeUntil,
  tap,
  throwError,
} from 'rxjs';

import { Connection } from './connection';
import type { Driver } from './driver';
import type { OAuthConfig } from './oauth-config';
import { OAuthToken } from './oauth-token';
import { Request } from './request';
import { isRefusal, noAnswer, Response } from './response';

/** The connection of the app: sends the login token along and renews it once for all requests that need it. */
export class OAuthConnection extends Connection {
  /** The newest value of each configured token. */
  readonly tokens: Record<string, string>;

  private runningRefresh?: Observable<Response>;

  constructor(
    readonly config: OAuthConfig,
    readonly token: OAuthToken,
    readonly driver: Driver,
  ) {
    super();
    this.tokens = Object.fromEntries(Object.keys(config.tokens ?? {}).map((name) => [name, '']));
  }

  /** Requests end with their session: neither a late response nor an error may reach the next customer. */
  override request(request: Request): Observable<Response> {
    const answer$ = super.request(request);
    const isOfSession = !this.needsNoToken(request) || request.url === this.config.endpoints.logout;
    return isOfSession ? answer$.pipe(takeUntil(this.token.ended$)) : answer$;
  }

  override doRequest(request: Request, asBuilt = request): Observable<Response> {
    return defer(() => {
      if (!this.needsNoToken(request)) {
        const { status } = this.token;
        if (status === OAuthToken.EXPIRED) return throwError(() => sessionExpired(request));
        if (status === OAuthToken.REFRESH) return this.sendAfterRefresh(request, sessionExpired(request));
      }
      return this.driverRequest(request).pipe(
        catchError((failure) => this.recover(failure, request, asBuilt)),
        finalize(() => {
          if (request.url === this.config.endpoints.logout) this.token.reset();
        }),
      );
    });
  }

  /** Sends a request and takes the tokens from its response; an error response is not read. */
  driverRequest(request: Request): Observable<Response> {
    return this.stream(request).pipe(map((answer) => this.parseResponse(answer)));
  }

  /** Sends a request and emits its response unchanged. */
  stream(request: Request): Observable<Response> {
    return this.driver.request(this.updateRequest(request));
  }

  /** A copy that is ready to send; of two headers with one name the later in this list wins. */
  updateRequest(request: Request): Request {
    const ready = request.clone();
    const { headers = {}, tokens = {} } = this.config;
    const computed = Object.entries(headers).map(([name, valueFor]) => [name, valueFor(ready)]);
    const captured = Object.entries(this.tokens).filter(([name]) => tokens[name]?.(ready));
    ready.headersExtra = {
      ...this.getHeaders(),
      ...Object.fromEntries(computed.filter(([, value]) => value !== undefined && value !== null)),
      ...Object.fromEntries(captured),
      ...ready.headersExtra,
      ...(this.token.access_token ? { Authorization: this.authorization } : {}),
    };
    return ready;
  }

  /** Reads the login token and the configured tokens from a response. */
  parseResponse(answer: Response): Response {
    this.token.parse(answer.json);
    for (const name of Object.keys(this.tokens)) {
      const header = Object.keys(answer.headers).find((header) => header.toLowerCase().includes(name.toLowerCase()));
      if (header) this.tokens[name] = answer.headers[header];
    }
    return answer;
  }

  /**
   * One token refresh. Only the bank's refusal ends the session: after any other failure the next request tries again.
   * It is cancelled when the session ends, because nobody may use its token then.
   */
  refreshToken(): Observable<Response> {
    return defer(() => {
      const { refresh_token } = this.token;
      const { client_id, client_secret, endpoints } = this.config;
      this.token.status = OAuthToken.REFRESH;

      const request = new Request();
      request.method = 'POST';
      request.url = endpoints.refresh;
      request.headersExtra = { 'Content-Type': 'application/x-www-form-urlencoded' };
      request.body = { grant_type: 'refresh_token', refresh_token, client_id, client_secret };

      const expire = (failure: unknown) => {
        // Somebody may have logged in meanwhile.
        const isNewest = refresh_token === this.token.refresh_token;
        if (isNewest && isRefusal(failure)) this.token.status = OAuthToken.EXPIRED;
      };
      return this.request(request).pipe(takeUntil(this.token.ended$), tap({ error: expire }));
    });
  }

  private get authorization(): string {
    return `${this.token.token_type} ${this.token.access_token}`;
  }

  /** Decides how to handle a rejected request: not at all, by a retry with the newer token, or by a refresh. */
  private recover(failure: unknown, request: Request, asBuilt: Request): Observable<Response> {
    if (!(failure instanceof Response) || failure.status !== 401 || this.needsNoToken(request)) {
      return throwError(() => failure);
    }
    if (this.token.status === OAuthToken.EXPIRED) return throwError(() => failure);

    const sentWith = failure.request.headers['Authorization'];
    if (this.token.status === OAuthToken.ACTIVE && sentWith !== this.authorization) {
      return this.intercept('request', asBuilt.clone()).pipe(
        concatMap((prepared) => this.doRequest(prepared, asBuilt)),
      );
    }
    return this.sendAfterRefresh(request, failure);
  }

  private sendAfterRefresh(request: Request, refusal: Response): Observable<Response> {
    return this.sharedRefresh().pipe(
      catchError((failure) => throwError(() => (isRefusal(failure) ? refusal : noAnswer(request)))),
      // A page of the network may stand in for the bank's answer.
      concatMap(() => (this.token.access_token ? this.driverRequest(request) : throwError(() => noAnswer(request)))),
    );
  }

  /** All waiting requests share the refresh in progress; it completes even when none of them waits any more. */
  private sharedRefresh(): Observable<Response> {
    if (this.runningRefresh) return this.runningRefresh;
    const outcome$ = new AsyncSubject<Response>();
    const end = () => (this.runningRefresh = undefined);
    this.runningRefresh = outcome$;
    this.refreshToken()
      .pipe(tap({ next: end, error: end, complete: end }))
      .subscribe(outcome$);
    return outcome$;
  }

  private needsNoToken({ url }: Request): boolean {
    const { endpoints, preventRefreshTokenUrls = [] } = this.config;
    const isSession = url === endpoints.refresh || url === endpoints.logout;
    return isSession || preventRefreshTokenUrls.some((ending) => url.endsWith(ending));
  }
}

/** The error response for a request that was never sent. */
function sessionExpired(request: Request): Response {
  return Object.assign(new Response(request), { isError: true, status: 401, json: { error: 'Session Expired' } });
}
