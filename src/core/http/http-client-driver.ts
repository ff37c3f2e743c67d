/*
 * Turns an app request into one call of Angular's `HttpClient` and the resulting events back into
 * the app's `Response`. Progress events only reach `onProgress`; the final answer and an
 * `HttpErrorResponse` both go through `parseResponse`, which emits the first and fails the stream
 * with the second. How a body is read depends on the `responseType` and, for an error, on the form
 * in which the client left it.
 */
import { HttpClient, HttpErrorResponse, HttpEventType, HttpParams, HttpResponse } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { catchError, concatMap, filter, from, map, Observable, of, tap, throwError } from 'rxjs';

import { Driver } from './driver';
import type { QueryMap, Request, RequestBody, ResponseType } from './request';
import { isMap } from './request-values';
import { noAnswer, Response } from './response';

/** Sends requests through the platform's HTTP client. */
@Injectable()
export class HttpClientDriver extends Driver {
  private readonly http = inject(HttpClient);

  request(request: Request): Observable<Response> {
    // Progress events come only with both `observe: 'events'` and `reportProgress`. The cast
    // merely picks an overload for the compiler: "blob" and "text" still reach the client as they
    // are.
    const sent$ = this.http.request(request.method, this.serializeUrl(request), {
      body: this.serializeBody(request),
      headers: textsOf(request.headers),
      params: this.getHttpParams(request.query),
      responseType: (request.responseType ?? 'json') as 'json',
      withCredentials: request.withCredentials,
      observe: 'events',
      reportProgress: true,
    });
    // `catchError` stands before `concatMap`, so it sees failures of the call but not the errors
    // that `parseResponse` throws on purpose.
    return sent$.pipe(
      tap(({ type }) => {
        if (type === HttpEventType.DownloadProgress) request.onProgress?.();
      }),
      filter((event) => event instanceof HttpResponse),
      map((answer) => ({ answer, isError: false })),
      catchError((error) =>
        error instanceof HttpErrorResponse ? of({ answer: error, isError: true }) : throwError(() => error),
      ),
      concatMap(({ answer, isError }) => this.parseResponse(answer, request, isError)),
    );
  }

  serializeUrl(request: Request): string {
    return request.url;
  }

  serializeBody({ body, headers }: Request): RequestBody | string | undefined {
    // The header must match exactly; any other body goes to the client unchanged, which writes a
    // plain object as JSON.
    if (headers['Content-Type'] !== 'application/x-www-form-urlencoded' || !isMap(body)) return body;
    return new URLSearchParams(textsOf(body)).toString();
  }

  /** Leaves empty texts out; `false` and 0 are sent. A list becomes one parameter for each element. */
  getHttpParams(query: QueryMap = {}): HttpParams | undefined {
    const members = Object.entries(query).filter(([, value]) => value !== '' && value !== null && value !== undefined);
    return members.length ? new HttpParams({ fromObject: Object.fromEntries(members) }) : undefined;
  }

  /** Converts to the app's own `Response`; an error response fails the stream. */
  parseResponse(
    answer: HttpResponse<unknown> | HttpErrorResponse,
    request: Request,
    isError: boolean,
  ): Observable<Response> {
    const { status, statusText, headers } = answer;
    const response = Object.assign(new Response(request), { status, statusText, isError });
    for (const name of headers.keys()) response.headers[name.toLowerCase()] = headers.get(name) ?? '';
    // Must come before the error branch: with status 0 `error` holds no body of the bank that
    // could be read.
    if (status === 0) return throwError(() => noAnswer(request));
    if (answer instanceof HttpErrorResponse) {
      return this.errorBody(answer, request.responseType).pipe(
        concatMap((body) => throwError(() => Object.assign(response, body))),
      );
    }
    if (request.responseType === 'blob') response.bytes = (answer.body as Blob | null) ?? new Blob();
    else if (request.responseType === 'text') response.text = (answer.body as string | null) ?? '';
    else response.json = answer.body;
    return of(response);
  }

  private errorBody(answer: HttpErrorResponse, type?: ResponseType): Observable<Pick<Response, 'json' | 'text'>> {
    const { error, status } = answer;
    if (type === 'text') return of({ text: error ?? '' });
    // When a 2xx body is not valid JSON, the client fails with an object that holds the raw
    // `text`. For other statuses `error` is the body itself, so a 502 page arrives here as a
    // string.
    if (!(error instanceof Blob)) return of(jsonOrText(answer.status < 300 ? error?.text : error));
    if (status === 304) return of({});
    // A "blob" request gets its error body as a Blob too, so the reason has to be read as text and
    // parsed.
    return from(error.text()).pipe(
      map((text) => jsonOrText(parsed(text))),
      catchError(() => throwError(() => answer)),
    );
  }
}

function parsed(text: string): unknown {
  try {
    // An empty text is returned as it is, because `JSON.parse` would throw on it.
    return text && JSON.parse(text);
  } catch {
    return text;
  }
}

/** A body that is no JSON, such as a proxy's page, counts as a refusal that gives no reason. */
function jsonOrText(body: unknown): Pick<Response, 'json' | 'text'> {
  if (typeof body === 'string') return body ? { json: {}, text: body } : {};
  return { json: body ?? undefined };
}

/**
 * Null and undefined become an empty text, not the words "null" or "undefined"; 0 becomes "0".
 */
function textsOf(map: Record<string, unknown>): Record<string, string> {
  return Object.fromEntries(Object.entries(map).map(([name, value]) => [name, String(value ?? '')]));
}
