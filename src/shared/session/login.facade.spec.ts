/*
 * Runs LoginFacade against a faked HTTP backend and a faked clock, so requests are answered by
 * hand and minutes pass at once. The helpers logIn and readUser bring a customer into a session;
 * the table then ends it in different ways and expects the same empty state and one recorded
 * reason. The other tests cover the one-time code, its waiting time and the renewal of the
 * inactivity time.
 */
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';

import { OAuthToken } from '#core/http/oauth-token';
import { provideConnection } from '#core/http/provide-connection';
import { MfaService } from '#core/records/mfa.service';

import { LoginFacade } from './login.facade';
import { SessionEnd } from './session-end';

const loginAnswer = { access_token: 'a', refresh_token: 'r', token_type: 'Bearer', expires_in: 300, scope: 'app' };

describe('the session of a customer', () => {
  let facade: LoginFacade;
  let bank: HttpTestingController;

  beforeEach(() => {
    vi.useFakeTimers();
    TestBed.configureTestingModule({ providers: [provideConnection(), provideHttpClientTesting()] });
    facade = TestBed.inject(LoginFacade);
    bank = TestBed.inject(HttpTestingController);
    // Reads the first name at the very moment of the end, which proves that listeners still find
    // the customer's data.
    TestBed.inject(SessionEnd).ended$.subscribe((reason) =>
      ends.push([reason, facade.userDataResponse.value?.firstName]),
    );
  });
  afterEach(() => vi.useRealTimers());

  const ends: unknown[] = [];
  beforeEach(() => (ends.length = 0));

  const answer = (path: string, body: object = {}) => bank.expectOne(`/api${path}`).flush(body);
  function logIn(username = 'amal_01', skipMFA = true): void {
    facade.doLogin({ username, password: 'abc123' }).subscribe();
    answer('/public/v1/oauth/token', { ...loginAnswer, skipMFA });
  }
  function readUser(): void {
    facade.getUsersData();
    answer('/private/v1/users', { firstName: 'AMAL', roles: 'FUNC_LM_RACCT' });
  }

  it.each<[string, string, () => Promise<unknown> | void]>([
    ['logs out', 'logout', () => (void facade.doLogout(), answer('/public/logout'))],
    [
      'logs out and the bank refuses',
      'logout',
      () => {
        // Not awaited, because the promise settles only after the answer below.
        void facade.doLogout();
        bank.expectOne('/api/public/logout').flush({}, { status: 500, statusText: 'Broken' });
      },
    ],
    [
      'logs out and the bank never answers',
      'logout',
      () => (void facade.doLogout(), vi.advanceTimersByTimeAsync(5000)),
    ],
    ['has to go elsewhere', 'logout', () => facade.breakOffLogin()],
    ['was refused by the bank, twice', 'refused', () => (facade.clearLoginData(), facade.clearLoginData())],
    [
      'was refused, and the screen kept it to itself',
      'refused',
      () => {
        const refusal = { status: 401, statusText: 'Unauthorized' };
        facade.getIsFreeByUsername('x').subscribe({ error: () => undefined });
        bank.expectOne('/api/auth/v1/users/x/is_free').flush({}, refusal);
        // The 401 above leads to a new token request. Once that is refused too, the facade ends
        // the session by itself, though the caller swallowed its error.
        bank.expectOne('/api/public/v1/oauth/token').flush({}, refusal);
      },
    ],
    [
      'did nothing for ten minutes',
      'inactive',
      async () => {
        await vi.advanceTimersByTimeAsync(600_000);
        answer('/public/logout');
      },
    ],
    [
      'slept with the phone for an hour',
      'inactive',
      async () => {
        // Moves the clock without firing the timers, as sleep does. The next tick finds the end
        // long past and counts 0 seconds left, not a negative number.
        vi.setSystemTime(Date.now() + 3_600_000);
        await vi.advanceTimersByTimeAsync(1000);
        answer('/public/logout');
      },
    ],
  ])('ends once and forgets everything when the customer %s', async (_case, reason, end) => {
    logIn();
    readUser();
    const confirmed: boolean[] = [];
    const mfa = TestBed.inject(MfaService);
    // A confirmation left open here must be answered with false when the session ends, or its
    // caller would wait on.
    mfa.checkMfa({ state: 'MFA' }).subscribe(({ isSuccessMfa }) => confirmed.push(isSuccessMfa));

    await end();
    // Lets the zero-delay timer behind expired$ and the promise steps after the logout request run
    // before anything is checked.
    await vi.advanceTimersByTimeAsync(0);
    // One entry even where the end is called twice: the second call finds the state 'none' and
    // returns.
    expect(ends).toEqual([[reason, 'AMAL']]);
    expect(confirmed).toEqual([false]);
    expect([facade.logged.value, facade.loginData, facade.userDataResponse.value]).toEqual([
      false,
      undefined,
      undefined,
    ]);
    expect(TestBed.inject(OAuthToken).status).toBe('GONE');

    logIn('basim02');
    expect(facade.logged.value).toBe(true);
    // The second customer's data haven't been asked for yet, so a value here could only be the
    // first one's.
    expect(facade.userDataResponse.value).toBeUndefined();
  });

  it('is logged in only after the right code', () => {
    logIn('amal_01', false);
    expect([facade.logged.value, facade.requiredMFA]).toEqual([false, true]);
    // An error skips the step that completes the login, so the code stays owed and the next try
    // can succeed.
    facade.doMfa('OTP', '0000').subscribe({ error: () => undefined });
    bank.expectOne('/api/auth/v2/login/mfa').flush({}, { status: 400, statusText: 'Wrong' });
    expect(facade.logged.value).toBe(false);
    facade.doMfa('OTP', '1234').subscribe();
    answer('/auth/v2/login/mfa');
    expect([facade.logged.value, facade.requiredMFA]).toEqual([true, false]);
  });

  it('sends a code to each customer, and no second one while the first can still be used', () => {
    const askForCode = () => {
      facade.getMfa().subscribe();
      // Uses match, since no request at all is a valid result here; expectOne would fail.
      const sent = bank.match('/api/auth/v1/login/mfa');
      for (const request of sent) request.flush({});
      return sent.length;
    };
    facade['appService'].setMFACooldown(60_000);
    logIn('amal_01', false);
    expect(askForCode()).toBe(1);
    facade.breakOffLogin();
    logIn('amal_01', false);
    // Breaking off a login keeps the countdown, and the owner is the same, so the first code still
    // counts.
    expect(askForCode()).toBe(0);
    facade.breakOffLogin();
    logIn('basim02', false);
    // A new owner makes LoginCode forget the countdown, so this customer needn't wait for the
    // other's 60 seconds.
    expect(askForCode()).toBe(1);
    vi.advanceTimersByTime(60_000);
    expect(askForCode()).toBe(1);
  });

  it('starts the time anew at every answer of the bank', async () => {
    logIn();
    await vi.advanceTimersByTimeAsync(599_000);
    // At 599 s the end moves from 600 s to 1199 s, so at 1198 s one second is left.
    facade.refreshMaxInactiveIntervalCountdown();
    await vi.advanceTimersByTimeAsync(599_000);
    expect(facade.logged.value).toBe(true);
  });
});
