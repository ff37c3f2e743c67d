/*
 * Runs the interceptors together through the Connection against a mocked HTTP backend, so a test
 * sees what leaves the app and what comes back after the whole chain. send starts a request and
 * gathers its outcome; sent waits until a request to a path has gone out, and the test then
 * answers it by hand. A request may be held behind a load of the application info, which
 * answerInfo serves with a new token. The order of the answers therefore matters: an unanswered
 * load keeps back what waits for it.
 */
import { HttpTestingController, provideHttpClientTesting, type TestRequest } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { JSEncrypt } from 'jsencrypt';

import { Connection } from '#core/http/connection';
import { jsonRequest } from '#core/http/json-request';
import { OAuthToken } from '#core/http/oauth-token';
import { provideConnection } from '#core/http/provide-connection';
import type { RequestMethod } from '#core/http/request';
import type { Response } from '#core/http/response';
import { openRecord } from '#core/records/record';
import { QuiLanguageService } from '#kit/services/language.service';
import { AppService } from '#shared/application/app.service';
import { ApplicationFacade } from '#shared/application/application.facade';
import { SessionEnd } from '#shared/session/session-end';

import { provideInterceptors } from './provide-interceptors';

/** Making a key pair takes a while. */
const PATIENCE_MS = 8000;

class Anything extends openRecord({}) {}

/**
 * Plays the bank: the public half goes out in info, and the private half lets the tests read what
 * the app encrypted.
 */
const bankKeys = new JSEncrypt({ default_key_size: '1024' });
const info = { publicKey: bankKeys.getPublicKey(), otpCooldown: 60_000 };
const loginToken = (name: string) => ({
  token_type: 'Bearer',
  access_token: name,
  refresh_token: `${name}-refresh`,
  expires_in: 300,
  scope: 'app',
});

describe('what every request passes', () => {
  let bank: HttpTestingController;
  // Never set back between tests, so each answerInfo brings a token that no earlier one had.
  let tokens = 0;

  beforeEach(() => {
    TestBed.configureTestingModule({
      providers: [provideConnection(), provideHttpClientTesting(), provideInterceptors()],
    });
    bank = TestBed.inject(HttpTestingController);
  });
  // Fails a test that leaves a request unmatched, which also proves the cases where nothing may be
  // sent.
  afterEach(() => bank.verify());
  vi.setConfig({ testTimeout: 2 * PATIENCE_MS });

  // Subscribes at once and returns an object that fills later. A failure is kept in it instead of
  // being thrown, so a test can wait for either result.
  function send(method: RequestMethod, path: string, body?: Record<string, unknown>) {
    const request = jsonRequest(method, `/api${path}`, body ? { body: new Anything(body) } : {});
    const outcome: { answer?: Response; failure?: any } = {};
    TestBed.inject(Connection)
      .request(request)
      .subscribe({ next: (answer) => (outcome.answer = answer), error: (failure) => (outcome.failure = failure) });
    return outcome;
  }
  /** The one request to this path, once it has gone out. */
  const sent = (path: string): Promise<TestRequest> =>
    vi.waitFor(() => {
      // match also takes what it finds off the open list, so a second call for the same path finds
      // only a later request. The error below makes waitFor try again.
      const [request, ...others] = bank.match(`/api${path}`);
      if (!request) throw new Error(`nothing sent to ${path}`);
      expect(others).toEqual([]);
      return request;
    }, PATIENCE_MS);
  // Real time for pending promises to run, for places where no request can be awaited.
  const settle = () => new Promise((resolve) => setTimeout(resolve, 20));
  const answerInfo = async (members: object = info) => {
    const token = `csrf-${++tokens}`;
    (await sent('/public/v1/applications')).flush(members, { headers: { 'x-csrf-token': token } });
    return token;
  };
  const refuse = (request: TestRequest, status = 401) => request.flush({ code: 'no' }, { status, statusText: 'No' });
  const raiseFlag = () => TestBed.inject(AppService).forceRefreshApplication();
  const decrypt = (text: string) => bankKeys.decrypt(text);

  it('loads the application info once for two requests that need a fresh token, and gives it to both', async () => {
    raiseFlag();
    const outcomes = [send('POST', '/one', {}), send('POST', '/two', {})];
    await settle();
    // The first request starts the load and marks the flag as dealt with, so the second is held by
    // the load under way and must not start another.
    bank.expectNone('/api/two');
    const token = await answerInfo();
    for (const path of ['/one', '/two']) {
      const request = await sent(path);
      expect(request.request.headers.get('x-csrf-token')).toBe(token);
      request.flush({});
    }
    expect(outcomes.every(({ answer }) => answer)).toBe(true);
  });

  it('asks for a fresh token after a night at the login page', async () => {
    // An answer has to come first: answeredAt starts at Infinity, and the time since then would
    // never exceed the limit.
    void TestBed.inject(ApplicationFacade).getAppInfo();
    await answerInfo();
    await settle();
    const evening = Date.now();
    // Nine hours are 540 minutes, far beyond the 10 after which CsrfInterceptor loads the info
    // again.
    const clock = vi.spyOn(Date, 'now').mockReturnValue(evening + 9 * 3_600_000);
    send('POST', '/one', {});
    const token = await answerInfo();
    const request = await sent('/one');
    // Put back before the check, so that a failed check does not leave the clock standing still.
    clock.mockRestore();
    expect(request.request.headers.get('x-csrf-token')).toBe(token);
  });

  it('renews an expired login while a fresh token is due, without one waiting for the other', async () => {
    TestBed.inject(OAuthToken).parse(loginToken('old'));
    raiseFlag();
    const accounts = send('GET', '/private/v1/accounts');
    refuse(await sent('/private/v1/accounts'));
    // The flag is still up, yet the renewal leaves without a load of the info, because
    // CsrfInterceptor lets renewals pass with the token at hand.
    (await sent('/public/v1/oauth/token')).flush(loginToken('new'));
    (await sent('/private/v1/accounts')).flush([]);
    expect(accounts.answer?.json).toEqual([]);
  });

  it('encrypts what was typed, once, also when the request has to be sent again', async () => {
    TestBed.inject(OAuthToken).parse(loginToken('old'));
    const change = send('POST', '/private/v1/cards/changePins', { newCardPin: '2468' });
    await answerInfo();
    const held = await sent('/private/v1/cards/changePins');
    // A second request gets the login renewed while the first is still under way, so the refusal
    // of the first concerns a token already replaced.
    send('GET', '/other');
    refuse(await sent('/other'));
    (await sent('/public/v1/oauth/token')).flush(loginToken('new'));
    (await sent('/other')).flush({});

    refuse(held);
    await answerInfo(); // for a fresh token, which the encryption left due
    await answerInfo(); // for the newest key
    const repeated = await sent('/private/v1/cards/changePins');
    // The interceptor writes the cipher text into a clone and skips values already encrypted.
    // Encrypted twice, the PIN would not come back from one decryption.
    expect(decrypt(repeated.request.body.newCardPin)).toBe('2468');
    repeated.flush({ id: '1' });
    expect(change.answer?.json).toEqual({ id: '1' });
  });

  // A 1024-bit key takes 128 - 11 = 117 bytes with this padding. The first value has 117 letters,
  // but each is two bytes in UTF-8, which makes 234. In the second case the unreadable text still
  // counts as a key, so even the login does not fall back to plain fields.
  it.each([
    ['is too long for the key', 'س'.repeat(117), info],
    ['has no key that the bank could read', '2468', { ...info, publicKey: 'no key' }],
  ])('sends nothing when a value %s', async (_case, password, application) => {
    const login = send('POST', '/public/v1/oauth/token', { username: 'amal_01', password });
    await answerInfo(application);
    await vi.waitFor(() => expect(login.failure).toBeDefined());
    // The failure comes from the app itself, as no login request has reached the bank.
    expect(login.failure.json.code).toBe('exception');
  });

  it.each([
    ['/auth/v1/resetPassword/commit', { password: 'sunny77' }],
    ['/private/v1/cards/changePins', { newCardPin: '2468' }],
  ])('sends nothing to %s of a bank that never gave a key', async (path, body) => {
    const change = send('POST', path, body);
    // The info lacks a public key. These paths have no leave to go out plain, so the encryption is
    // tried and fails.
    await answerInfo({ otpCooldown: 1 });
    await vi.waitFor(() => expect(change.failure).toBeDefined());
  });

  it('sends only the login with plain fields to a bank that never gave a key', async () => {
    send('POST', '/public/v1/oauth/token', { username: 'amal_01', password: 'abc123' });
    await answerInfo({ otpCooldown: 1 });
    const request = await sent('/public/v1/oauth/token');
    expect(request.request.body.password).toBe('abc123');
    request.flush({});
  });

  it('shows what the bank encrypted for the app even when the reload before it fails', async () => {
    const pin = send('POST', '/private/v1/cards/showPins', {});
    const request = await sent('/private/v1/cards/showPins');
    const key = request.request.headers.get('X-CLIENT-PLUBLIC-KEY')!;
    // The key has 216 base64 characters in four lines of up to 64. Three separators of two
    // characters each add 6, which makes 222.
    expect(key).toHaveLength(222);
    const app = new JSEncrypt();
    app.setPublicKey(key.replaceAll('\\n', ''));
    // Only the PIN is encrypted; the nickname has to come through unchanged.
    request.flush({ cardPin: app.encrypt('1357'), nickname: 'Blue' });
    // The answer is held until this reload settles, and a failed one settles as well.
    refuse(await sent('/public/v1/applications'), 500);
    await vi.waitFor(() => expect(pin.answer?.json).toEqual({ cardPin: '1357', nickname: 'Blue' }));
  });

  it('asks again for the application info after a first load that failed', async () => {
    const application = TestBed.inject(ApplicationFacade);
    vi.spyOn(console, 'error').mockImplementation(() => undefined);
    // Two calls in a row may cause only one request, since sent accepts no second one.
    application.ensureApplicationLoaded();
    application.ensureApplicationLoaded();
    (await sent('/public/v1/applications')).flush(null); // an answer that says nothing is no answer
    await settle();
    send('POST', '/login', {});
    const token = await answerInfo();
    const login = await sent('/login');
    expect(login.request.headers.get('x-csrf-token')).toBe(token);
    login.flush({});
  });

  it('keeps the second-factor token for its own session only', async () => {
    send('POST', '/transfer', {});
    // The token arrives with a refusal, so the interceptor has to read the headers of errors too.
    (await sent('/transfer')).flush({}, { status: 400, statusText: 'No', headers: { 'x-mfa-token': 'pending-1' } });
    send('GET', '/mfa');
    const asked = await sent('/mfa');
    expect(asked.request.headers.get('x-mfa-token')).toBe('pending-1');
    asked.flush({});

    TestBed.inject(SessionEnd).ended$.next('logout');
    send('GET', '/mfa');
    const next = await sent('/mfa');
    // With the token emptied the header is left out altogether, not sent without a value.
    expect(next.request.headers.has('x-mfa-token')).toBe(false);
    next.flush({});
  });

  it('takes a token from the body only where the bank sends one there', async () => {
    const application = TestBed.inject(ApplicationFacade);
    send('POST', '/public/v1/register/id', {});
    // Both places carry a token here, and on a listed path the body comes before the header.
    (await sent('/public/v1/register/id')).flush({ csrf: 'from-body' }, { headers: { 'x-csrf-token': 'from-header' } });
    expect(application.csrfToken).toBe('from-body');
    send('POST', '/elsewhere', {});
    (await sent('/elsewhere')).flush({ csrf: 'not a token' }, { headers: { 'x-csrf-token': 'newer' } });
    expect(application.csrfToken).toBe('newer');
  });

  it('asks the bank in the language of the app', async () => {
    const languages = TestBed.inject(QuiLanguageService);
    for (const [code, header] of [
      ['ar', 'ar-SA'],
      ['en', 'en-US'],
    ]) {
      // The code is read for each request, so a change counts from the next one on.
      languages.currentLanguageCode = code;
      send('GET', '/texts');
      const request = await sent('/texts');
      expect(request.request.headers.get('Accept-Language')).toBe(header);
      request.flush({});
    }
  });
});
