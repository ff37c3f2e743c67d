/*
 * Checks the order, the selection and the error handling of the interceptor chain in `Connection`,
 * without a network. The fake connection records what would be sent and gives a replaceable
 * answer, while the noting interceptors write each phase they run into one shared list. The tests
 * compare that list and the sent requests with what the caller gets.
 */
import { firstValueFrom, type Observable, of, throwError } from 'rxjs';

import { Connection } from './connection';
import { Interceptor } from './interceptor';
import { Request } from './request';
import { Response } from './response';

describe('the interceptor chain', () => {
  const steps: string[] = [];
  let connection: FakeConnection;

  beforeEach(() => {
    Request.headersTemplates = { default: {} };
    // Empties the array in place, because the interceptors hold a reference to this same array.
    steps.length = 0;
    connection = new FakeConnection();
    vi.spyOn(console, 'warn').mockImplementation(() => {});
  });

  it('runs the highest priority first in every phase, equal ones as they came', async () => {
    // An unknown group name falls back to "main", so these two are sorted together with "first",
    // which is registered later but has priority 60.
    connection.registerInterceptors([new Noting('a', 40, steps), new Noting('b', 40, steps)], 'no such group');
    connection.registerInterceptors([new Noting('first', 60, steps)]);
    await firstValueFrom(connection.request(new Request()));
    expect(steps).toEqual(['request first', 'request a', 'request b', 'response first', 'response a', 'response b']);
    expect(console.warn).toHaveBeenCalledWith(
      'Two interceptors registered with the same priority(40): Noting / Noting',
    );
  });

  it('asks on the request as the caller built it, not on what others made of it', async () => {
    const adds = new Noting('adds', 50, steps);
    adds.change = (request) => (request.body = { added: true });
    const wantsBody = new Noting('wants a body', 20, steps);
    // The predicates are all asked before any interceptor runs, each with a copy of the original
    // request. It has no body yet, so this one stays out although "adds" runs before its turn.
    wantsBody.shouldInterceptRequest = ({ body }) => !!body;
    connection.registerInterceptors([adds, wantsBody]);
    const request = new Request();
    await firstValueFrom(connection.request(request));
    expect(steps).not.toContain('request wants a body');
    // The interceptor changed its request in place, yet the caller's object keeps no body, since
    // the chain works on a clone.
    expect([connection.sent[0].body, request.body]).toEqual([{ added: true }, undefined]);
  });

  it('sends nothing while a placeholder of the address has no value', async () => {
    const request = new Request({ headersType: 'default', url: '/accounts/{{id}}/{{file}}', params: { id: 0 } });
    // The check reports the first open placeholder. Naming {{file}} rather than {{id}} shows that
    // 0 counted as a value.
    await expect(firstValueFrom(connection.request(request))).rejects.toThrow('Request has no value for {{file}}');
    expect(connection.sent).toEqual([]);
  });

  it('turns a failure into a success when an interceptor clears it, and leaves other errors alone', async () => {
    connection.registerInterceptors([new Noting('a', 1, steps)]);
    const refusal = Object.assign(new Response(new Request()), { isError: true });
    connection.answer = () => throwError(() => refusal);
    await expect(firstValueFrom(connection.request(new Request()))).rejects.toBe(refusal);
    // A failure skips the response phase and goes straight to the error phase; still marked as an
    // error, the same object is thrown on.
    expect(steps).toEqual(['request a', 'error a']);

    // Priority 0 puts this after "a" with priority 1, so it gets that one's output and has the
    // last word on `isError`.
    connection.registerInterceptors([new Clearing(0)]);
    expect((await firstValueFrom(connection.request(new Request()))).isError).toBe(false);

    steps.length = 0;
    connection.answer = () => throwError(() => new Error('a mistake'));
    await expect(firstValueFrom(connection.request(new Request()))).rejects.toThrow('a mistake');
    // A plain Error is no `Response`, so it passes through without the error interceptors being
    // asked.
    expect(steps).toEqual(['request a']);
  });
});

class FakeConnection extends Connection {
  readonly sent: Request[] = [];
  /**
   * A field rather than a method, so that a test can swap the answer; it is looked up at each
   * request.
   */
  answer = (request: Request): Observable<Response> => of(new Response(request));
  doRequest(request: Request): Observable<Response> {
    this.sent.push(request);
    return this.answer(request);
  }
}

/** Takes part in everything and writes it down. */
class Noting extends Interceptor {
  constructor(
    private readonly label: string,
    priority: number,
    private readonly steps: string[],
  ) {
    super(priority);
  }
  /**
   * Does nothing unless a test replaces it, and may alter the request in place.
   */
  change: (request: Request) => void = () => {};
  override shouldInterceptRequest = (_request: Request) => true;
  override shouldInterceptResponse = () => true;
  override shouldInterceptError = () => true;
  override request(request: Request): Observable<Request> {
    this.change(request);
    return this.note('request', request);
  }
  override response = (answer: Response) => this.note('response', answer);
  override error = (answer: Response) => this.note('error', answer);

  /**
   * Writes the entry when the interceptor is run, not when it is asked, so the list shows the true
   * order. `of` passes the value on unchanged.
   */
  private note<T>(phase: string, value: T): Observable<T> {
    this.steps.push(`${phase} ${this.label}`);
    return of(value);
  }
}

class Clearing extends Interceptor {
  override shouldInterceptError = () => true;
  /**
   * Clears the flag on a clone, so the failure object that the test holds stays an error.
   */
  override error = (answer: Response) => of(Object.assign(answer.clone(), { isError: false }));
}
