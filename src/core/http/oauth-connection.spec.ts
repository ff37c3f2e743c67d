/*
 * Plays the bank for a whole `Connection` and checks the life of the login token: sending it,
 * renewing it after a 401, and ending the session. Each test starts logged in with the token
 * "old", sends requests through `send`, and answers them by hand in the order that the case needs.
 * Answers are delivered synchronously, so an outcome can be read right after a `flush`. Three
 * small interceptors at the end encrypt, wait, or make a call of their own.
 */
import { HttpEventType } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting, type TestRequest } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { map, type Observable, of, Subject } from 'rxjs';

import { openRecord } from '../records/record';
import { Connection } from './connection';
import { Interceptor } from './interceptor';
import { jsonRequest } from './json-request';
import { OAuthToken } from './oauth-token';
import { provideConnection } from './provide-connection';
import type { Request } from './request';
import type { Response } from './response';

class Anything extends openRecord({}) {}

const refreshUrl = '/api/public/v1/oauth/token';
/**
 * The refresh token is derived from the name, "old" giving "old-refresh", so a test can tell whose
 * session a refresh belongs to.
 */
const tokenOf = (name: string) => ({
  token_type: 'Bearer',
  access_token: name,
  refresh_token: `${name}-refresh`,
  expires_in: 300,
  scope: 'app',
});

describe('the login token and its refresh', () => {
  let connection: Connection;
  let token: OAuthToken;
  let bank: HttpTestingController;

  beforeEach(() => {
    TestBed.configureTestingModule({ providers: [provideConnection(), provideHttpClientTesting()] });
    connection = TestBed.inject(Connection);
    token = TestBed.inject(OAuthToken);
    bank = TestBed.inject(HttpTestingController);
    token.parse(tokenOf('old'));
  });
  // Fails a test that leaves a request unclaimed. This is what proves that a call was not sent, or
  // not sent twice.
  afterEach(() => bank.verify());

  /** Sends a request and writes down what comes of it. */
  function send(path: string, method: 'GET' | 'POST' = 'GET', body?: Record<string, unknown>) {
    const request = jsonRequest(method, `/api${path}`, body ? { body: new Anything(body) } : {});
    // Filled in by the subscription after `send` has returned, so a test keeps the object and
    // looks at it later. `ended` alone means that the stream completed without an answer or an
    // error.
    const outcome: { answer?: Response; failure?: Response; ended?: boolean } = {};
    connection.request(request).subscribe({
      next: (answer) => (outcome.answer = answer),
      error: (failure) => (outcome.failure = failure),
      complete: () => (outcome.ended = true),
    });
    return outcome;
  }
  // Also claims the request: a second call with the same path finds only a newer one, which is how
  // repeats are told from first attempts.
  const expect1 = (path: string) => bank.expectOne(`/api${path}`);
  const refuse = (sent: TestRequest) => sent.flush({ code: 'token' }, { status: 401, statusText: 'Unauthorized' });
  const authorization = (sent: TestRequest) => sent.request.headers.get('Authorization');

  it('renews the token once for all requests that were refused, and sends each of them once more', () => {
    const outcomes = ['/a', '/b', '/c'].map((path) => send(path));
    ['/a', '/b', '/c'].forEach((path) => refuse(expect1(path)));
    // Sent while the refresh is running, so it is held back and goes out first with the new token.
    const late = send('/d');
    bank.expectNone('/api/d');

    // `expectOne` fails on two matches, so this shows that three refusals share a single refresh.
    const refresh = bank.expectOne(refreshUrl);
    expect(refresh.request.body).toBe('grant_type=refresh_token&refresh_token=old-refresh');
    expect(refresh.request.headers.has('Authorization')).toBe(false);
    refresh.flush(tokenOf('new'));

    for (const path of ['/a', '/b', '/c', '/d']) {
      const repeated = expect1(path);
      expect(authorization(repeated)).toBe('Bearer new');
      repeated.flush({ path });
    }
    expect([...outcomes, late].map(({ answer }) => answer?.json.path)).toEqual(['/a', '/b', '/c', '/d']);
  });

  it('repeats a late refusal from the request as it was built, so that a field is encrypted once', () => {
    connection.registerInterceptors([new Encrypting(20)]);
    const slow = send('/pin', 'POST', { pin: '1234' });
    // The refusal of this request renews the token while "/pin" is still under way with the old
    // one.
    send('/other');
    const refused = expect1('/pin');
    refuse(expect1('/other'));
    bank.expectOne(refreshUrl).flush(tokenOf('new'));
    expect1('/other').flush({});

    // The token is active again, but "/pin" was sent with "Bearer old". It is therefore repeated
    // without another refresh, and the interceptors run again on the request as built. Starting
    // from the encrypted copy would give "encrypted encrypted 1234".
    refuse(refused);
    const repeated = expect1('/pin');
    expect(repeated.request.body).toEqual({ pin: 'encrypted 1234' });
    expect(authorization(repeated)).toBe('Bearer new');
    repeated.flush({ balance: 'encrypted 5' });
    expect(slow.answer?.json).toEqual({ balance: '5' });
  });

  it('lets the customer log in again after a refused refresh', () => {
    const refused = send('/a');
    refuse(expect1('/a'));
    refuse(bank.expectOne(refreshUrl));
    expect(refused.failure?.json).toEqual({ code: 'token' });
    // Fails on the spot: once the refresh is refused, nothing that needs a token is sent.
    expect(send('/a').failure?.json).toEqual({ error: 'Session Expired' });

    // The login has the same address as the refresh and needs no token, so it goes out even though
    // the session has expired.
    send('/public/v1/oauth/token', 'POST', { grant_type: 'password' });
    bank.expectOne(refreshUrl).flush({ ...tokenOf('login'), skipMFA: true });
    expect(token.status).toBe('ACTIVE');
    send('/a');
    expect(authorization(expect1('/a'))).toBe('Bearer login');
  });

  const unreadable = { status: 200, statusText: 'OK' };
  // None of these is a refusal by the bank, so the session must not expire. The last two rows come
  // with status 200; there only the missing token shows that the refresh failed.
  it.each<[string, (refresh: TestRequest) => void]>([
    ['the line breaks', (refresh) => refresh.error(new ProgressEvent('error'))],
    ['a gateway answers', (refresh) => refresh.flush('<html>', { status: 502, statusText: 'Bad Gateway' })],
    ['a gateway gives up', (refresh) => refresh.flush(null, { status: 408, statusText: 'Request Timeout' })],
    ['a page of the network stands in', (refresh) => refresh.flush('<html>Log in to the hotel</html>', unreadable)],
    ['no token comes', (refresh) => refresh.flush({ hotel: true })],
  ])('goes on with the session when %s during the refresh', (_case, fail) => {
    const outcomes = [send('/a')];
    refuse(expect1('/a'));
    outcomes.push(send('/b'));
    fail(bank.expectOne(refreshUrl));
    for (const { failure } of outcomes) expect(failure).toMatchObject({ status: 0, json: { defaultPrevented: false } });

    const next = send('/a');
    // The next request does not go out first to be refused: it starts a new refresh right away and
    // waits for it.
    bank.expectOne(refreshUrl).flush(tokenOf('new'));
    expect1('/a').flush({ done: true });
    expect(next.answer?.json).toEqual({ done: true });
  });

  it('gives a silent bank half a minute, and more for a large upload', () => {
    // Must come before the requests are sent, because their time limits start with them.
    vi.useFakeTimers();
    const [small, large] = [send('/a', 'POST', { text: 'a' }), send('/b', 'POST', { file: 'a'.repeat(1_000_000) })];
    const [sent] = [expect1('/a'), expect1('/b')];
    vi.advanceTimersByTime(29_000);
    expect(small.failure).toBeUndefined();
    vi.advanceTimersByTime(1001);
    expect(small.failure).toMatchObject({ status: 0, json: { defaultPrevented: false } });
    expect(sent.cancelled).toBe(true);
    // The small request failed at 30,001 ms. The large one is still alive at 129,001 ms and fails
    // by 131,001 ms, so a million characters add about 100 seconds.
    vi.advanceTimersByTime(99_000);
    expect(large.failure).toBeUndefined();
    vi.advanceTimersByTime(2000);
    expect(large.failure).toMatchObject({ status: 0 });
    vi.useRealTimers();
  });

  it('lets a slow download go on for as long as something comes', () => {
    vi.useFakeTimers();
    const outcome = send('/receipt');
    const sent = expect1('/receipt');
    expect(sent.request.reportProgress).toBe(true); // otherwise no browser would say that something comes
    // Each event starts the half minute anew. Four events 29 seconds apart and 29 more seconds
    // make 145 seconds without a failure; the call ends only when 30,001 ms have passed since the
    // last event.
    for (let loaded = 1; loaded < 5; loaded++) {
      vi.advanceTimersByTime(29_000);
      sent.event({ type: HttpEventType.DownloadProgress, loaded });
    }
    vi.advanceTimersByTime(29_000);
    expect(outcome.failure).toBeUndefined();
    vi.advanceTimersByTime(1001);
    expect(outcome.failure).toMatchObject({ status: 0, json: { defaultPrevented: false } });
    expect(sent.cancelled).toBe(true);
    vi.useRealTimers();
  });

  it('ends with the session whatever was asked in it', () => {
    const key$ = new Subject<void>();
    connection.registerInterceptors([new WaitsForKey(20, key$)]);
    // One request for each state: under way, refused and waiting for the refresh, a logout, and
    // one held by an interceptor. A fifth, sent during the refresh, follows below.
    const outcomes = ['/slow', '/refused', '/public/logout', '/pin'].map((path) => send(path));
    refuse(expect1('/refused'));
    outcomes.push(send('/waits-for-refresh'));
    const underWay = [expect1('/slow'), expect1('/public/logout'), bank.expectOne(refreshUrl)];

    token.reset();
    token.parse(tokenOf('next'));
    // The key comes after the session has ended. "/pin" must not go out now, because it would
    // carry the token of the next customer.
    key$.next();
    expect(underWay.map(({ cancelled }) => cancelled)).toEqual([true, true, true]);
    expect(outcomes).toEqual(Array(5).fill({ ended: true }));
    expect(token.access_token).toBe('next');

    // The next customer does not wait for the refresh of the one before.
    send('/a');
    refuse(expect1('/a'));
    expect(bank.expectOne(refreshUrl).request.body).toContain('next-refresh');
  });

  it('leaves a login alone that came while the token of nobody could not be renewed', () => {
    token.reset();
    send('/a');
    refuse(expect1('/a'));
    const refresh = bank.expectOne(refreshUrl);
    // The refresh under way was started without a refresh token. Its refusal therefore does not
    // concern "login-refresh", and the new session stays active.
    token.parse(tokenOf('login'));
    refuse(refresh);
    expect(token.status).toBe('ACTIVE');
  });

  it('ends the session at a logout that fails, and never renews the token for it', () => {
    send('/public/logout');
    refuse(expect1('/public/logout'));
    // The logout resets the token however it ends, and its 401 is passed on without a refresh.
    expect(token.status).toBe('GONE');
  });

  it('waits for nothing on the way to a new token', () => {
    // The interceptor of the CSRF token does this: it requests the application info first.
    connection.registerInterceptors([new AsksFirst(30, connection)]);
    const private$ = send('/a');
    expect1('/public/v1/applications').flush({});
    refuse(expect1('/a'));
    // The refresh passes through the interceptor too and asks for the application info. If that
    // call waited for the refresh, each would wait for the other for ever.
    expect1('/public/v1/applications').flush({});
    bank.expectOne(refreshUrl).flush(tokenOf('new'));
    expect1('/a').flush({ done: true });
    expect(private$.answer?.json).toEqual({ done: true });
  });
});

class Encrypting extends Interceptor {
  override shouldInterceptRequest = ({ url }: Request) => url.endsWith('/pin');
  override request(request: Request): Observable<Request> {
    // Changes a copy, so that the request as built keeps the plain pin for a repeat.
    const copy = request.clone();
    copy.body = { pin: `encrypted ${(request.body as { pin: string }).pin}` };
    return of(copy);
  }
  override shouldInterceptResponse = ({ request }: Response) => request.url.endsWith('/pin');
  override response(answer: Response): Observable<Response> {
    const copy = answer.clone();
    // A second decryption would find nothing to take off.
    copy.json.balance = /^encrypted (.*)$/.exec(answer.json.balance)?.[1] ?? false;
    return of(copy);
  }
}

/**
 * Holds "/pin" back until the key arrives, which keeps a request pending before it reaches the
 * driver.
 */
class WaitsForKey extends Interceptor {
  constructor(
    priority: number,
    private readonly key$: Observable<void>,
  ) {
    super(priority);
  }
  override shouldInterceptRequest = ({ url }: Request) => url.endsWith('/pin');
  override request(request: Request): Observable<Request> {
    return this.key$.pipe(map(() => request));
  }
}

class AsksFirst extends Interceptor {
  constructor(
    priority: number,
    private readonly connection: Connection,
  ) {
    super(priority);
  }
  /**
   * Leaves its own call out, otherwise each request for the info would ask for the info again
   * without end.
   */
  override shouldInterceptRequest = ({ url }: Request) => !url.endsWith('/applications');
  override request(request: Request): Observable<Request> {
    return this.connection.request(jsonRequest('GET', '/api/public/v1/applications')).pipe(map(() => request));
  }
}
