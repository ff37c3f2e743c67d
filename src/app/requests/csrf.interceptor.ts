import { defer, from, map, type Observable, of } from 'rxjs';

import { Interceptor } from '#core/http/interceptor';
import type { Request } from '#core/http/request';
import type { Response } from '#core/http/response';
import type { AppService } from '#shared/application/app.service';
import type { ApplicationFacade } from '#shared/application/application.facade';
import { settings } from '#shared/settings';

import { renewsToken, withHeader } from './request-util';

const HEADER = 'x-csrf-token';
/** After so long without a request the bank has forgotten who asks, and the token with it. */
const FORGOTTEN_MS = 10 * 60 * 1000;

/** Shows the bank that a request comes from this app, with the token that the application info brings. */
export class CsrfInterceptor extends Interceptor {
  private answeredAt = Infinity;

  constructor(
    private readonly appService: AppService,
    private readonly application: ApplicationFacade,
  ) {
    super(30);
  }

  override shouldInterceptRequest({ method, url }: Request): boolean {
    return settings.requests.csrfMethods.includes(method) && url !== this.application.getApplicationUrl();
  }
  override request(request: Request): Observable<Request> {
    const addToken = () => {
      const { csrfToken } = this.application;
      return csrfToken ? withHeader(request, HEADER, csrfToken) : request;
    };
    // The application info may wait for a new login token, so the renewal must not wait for the info.
    if (renewsToken(request)) return of(addToken());
    return defer(() => {
      const fresh = this.freshInfo();
      return fresh ? from(fresh).pipe(map(addToken)) : of(addToken());
    });
  }

  override shouldInterceptResponse(): boolean {
    return true;
  }
  override shouldInterceptError({ status }: Response): boolean {
    return status > 0; // the bank has not heard of a request without an answer
  }
  override response(answer: Response): Observable<Response> {
    this.answeredAt = Date.now();
    const mayBeInBody = settings.requests.csrfInBody.some((path) => answer.request.url.includes(path));
    const token = (mayBeInBody && answer.json?.csrf) || answer.headers[HEADER];
    if (token) this.application.setCsrf(token);
    return of(answer);
  }
  override error(answer: Response): Observable<Response> {
    return this.response(answer);
  }

  /** The load that this request has to wait for, if any. */
  private freshInfo(): Promise<unknown> | undefined {
    const isForgotten = Date.now() - this.answeredAt > FORGOTTEN_MS;
    if (!isForgotten && !this.appService.getRefreshApplication()) return this.application.applicationLoading;
    const load = this.application.refreshForRequest();
    this.appService.applicationRefreshed();
    return load;
  }
}
