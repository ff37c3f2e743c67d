import {
  catchError,
  concatMap,
  defer,
  map,
  Observable,
  of,
  race,
  startWith,
  Subject,
  switchMap,
  take,
  tap,
  throwError,
  timer,
} from 'rxjs';

import type { Interceptor } from './interceptor';
import type { HeaderMap, Request } from './request';
import type { Scalar } from './request-values';
import { noAnswer, Response } from './response';

export interface InterceptorGroup {
  group: string;
  interceptors: Interceptor[];
}

/** The type of the predicates that say whether an interceptor takes part in a phase of the call. */
const questions = {
  request: 'shouldInterceptRequest',
  response: 'shouldInterceptResponse',
  error: 'shouldInterceptError',
} as const;

/** After so long without a sign of the bank a request has failed. A large body gets the time that a slow line needs. */
const PATIENCE_MS = 30_000;
const SLOW_LINE_BYTES_PER_MS = 10;

/** What every REST service sends its requests through. Inject it by this class. */
export abstract class Connection {
  /** Headers under every request; the request's own win. */
  headers: HeaderMap = {};
  readonly interceptorGroups: InterceptorGroup[] = [{ group: 'main', interceptors: [] }];

  /**
   * Sends one request. `asBuilt` is the request before the interceptors saw it: whoever sends it again
   * starts from there, because an interceptor must not encrypt a field twice.
   */
  abstract doRequest(request: Request, asBuilt?: Request): Observable<Response>;

  /**
   * Runs a request through the interceptors and the bank, until nothing has come for half a minute. Nothing is sent
   * before the stream is subscribed.
   */
  request(request: Request): Observable<Response> {
    return defer(() => {
      const progress$ = new Subject<void>();
      const followed = request.clone();
      followed.onProgress = () => progress$.next();
      return race(this.send(followed), silenceAfter(request, progress$));
    }).pipe(
      concatMap((answer) => this.intercept('response', answer)),
      catchError((failure) => (failure instanceof Response ? this.handleError(failure) : throwError(() => failure))),
    );
  }

  getHeader(name: string): Scalar {
    return this.headers[name] ?? '';
  }
  setHeader(name: string, value: Scalar): void {
    this.headers[name] = value;
  }
  getHeaders(): HeaderMap {
    return { ...this.headers };
  }
  setHeaders(headers: HeaderMap): void {
    this.headers = { ...headers };
  }

  /** All interceptors in the order in which they run. */
  get interceptors(): Interceptor[] {
    return this.reorderInterceptors(this.interceptorGroups.flatMap(({ interceptors }) => interceptors));
  }

  /** Adds interceptors to a group, or to "main" when there is no group of that name. */
  registerInterceptors(interceptors: readonly Interceptor[], groupName = 'main'): void {
    const group = this.interceptorGroups.find(({ group }) => group === groupName) ?? this.interceptorGroups[0];
    group.interceptors.push(...interceptors);
  }

  /** Sorts the list itself: the highest priority first, equal ones in the order they came. */
  reorderInterceptors(interceptors: Interceptor[]): Interceptor[] {
    return interceptors.sort((one, other) => {
      if (one.priority === other.priority) {
        const names = `${one.constructor.name} / ${other.constructor.name}`;
        console.warn(`Two interceptors registered with the same priority(${one.priority}): ${names}`);
      }
      return other.priority - one.priority;
    });
  }

  /** Each interceptor that takes part gets the output of the previous one, and emits once. */
  protected intercept<T extends Request | Response>(phase: keyof typeof questions, start: T): Observable<T> {
    const interested = this.interceptors.filter(
      (interceptor) => phase in interceptor && interceptor[questions[phase]](start.clone() as never),
    );
    return interested.reduce((current$, interceptor) => {
      const run = (current: T) => interceptor[phase](current as never) as Observable<unknown> as Observable<T>;
      return current$.pipe(concatMap(run), take(1));
    }, of(start));
  }

  private send(request: Request): Observable<Response> {
    return this.intercept('request', request.clone()).pipe(
      tap(refuseOpenPlaceholder),
      concatMap((prepared) => this.doRequest(prepared, request)),
      take(1),
    );
  }

  private handleError(failure: Response): Observable<Response> {
    return this.intercept('error', failure).pipe(
      concatMap((answer) => (answer.isError ? throwError(() => answer) : of(answer))),
    );
  }
}

const patienceFor = ({ body }: Request): number =>
  PATIENCE_MS + (body ? JSON.stringify(body).length / SLOW_LINE_BYTES_PER_MS : 0);

/** Fails when the bank is silent for too long, at first or between two parts of its response. */
const silenceAfter = (request: Request, progress$: Observable<void>): Observable<never> =>
  progress$.pipe(
    map(() => PATIENCE_MS),
    startWith(patienceFor(request)),
    switchMap((patience) => timer(patience)),
    switchMap(() => throwError(() => noAnswer(request))),
  );

/** A value that is missing is a mistake of ours. The message names no address: it could hold a customer's data. */
function refuseOpenPlaceholder({ url }: Request): void {
  const open = /\{\{\w+\}\}/.exec(url);
  if (open) throw new TypeError(`Request has no value for ${open[0]}`);
}
