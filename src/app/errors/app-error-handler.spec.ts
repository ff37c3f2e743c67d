/*
 * Sends failures through the real `AppErrorHandler` and checks what becomes of them: a notice, the
 * end of the session, a look at the connection, or nothing but a line in the console. Spies stand
 * in for the services that carry out these consequences, and `failure` builds the refused answers.
 * The handler decides inside a timer and loads the notification service by a dynamic import, so
 * the tests go through `handle`, which waits for both before anything is checked.
 */
import { TestBed } from '@angular/core/testing';

import { provideTestEngine } from '#core/flows/testing/flow-harness';
import { provideConnection } from '#core/http/provide-connection';
import { Request } from '#core/http/request';
import { IncompleteAnswer, Response } from '#core/http/response';
import { NotificationService } from '#core/ui/notification.service';
import { provideTestTexts } from '#kit/testing/test-texts';
import { LoginFacade } from '#shared/session/login.facade';

import { AppErrorHandler } from './app-error-handler';
import { NoNetworkService } from './no-network/no-network.service';

// Stands outside `beforeEach`, since a table below calls `failure`, and with it `new Request()`,
// while the tests are still being collected and no hook has run.
Request.headersTemplates = { default: {} };

describe('an error that nobody handles', () => {
  const notices = { danger: vi.fn() };
  const login = { clearLoginData: vi.fn() };
  const network = { checkConnectionAndRaiseError: vi.fn() };
  const written: string[] = [];

  beforeEach(() => {
    vi.clearAllMocks();
    written.length = 0;
    vi.spyOn(console, 'error').mockImplementation((...parts) => void written.push(parts.map(String).join(' ')));
    TestBed.configureTestingModule({
      providers: [
        provideConnection(),
        provideTestEngine(),
        provideTestTexts({
          'common.error_message.not_opened': 'Your phone could not open this',
          'common.error_message.try_again': 'Please try again',
          'public.errors.unexpected_error_message': 'Something went wrong',
        }),
        AppErrorHandler,
        { provide: NotificationService, useValue: notices },
        { provide: LoginFacade, useValue: login },
        { provide: NoNetworkService, useValue: network },
      ],
    });
  });

  // The query, the body and the extra header give the last test something that must not reach the
  // console.
  function failure(status: number, json?: object): Response {
    const request = new Request();
    Object.assign(request, { method: 'POST', url: '/api/public/v1/oauth/token?slug=7', body: { password: 'abc123' } });
    request.headersExtra = { Authorization: 'Bearer secret' };
    return Object.assign(new Response(request), { status, statusText: 'Refused', isError: true, json });
  }
  // `handleError` returns before anything is decided. The timeout lets the handler's own timer
  // run, and the second wait lets the import that this timer may have started arrive, so that
  // `danger` has been called by then.
  const handle = async (error: unknown) => {
    TestBed.inject(AppErrorHandler).handleError(error);
    await vi.dynamicImportSettled();
    await new Promise((resolve) => setTimeout(resolve));
    await vi.dynamicImportSettled();
  };

  // `mwexception` is one of the wordless codes, so its title is dropped. With neither code nor
  // message the title falls back to the app's own text. `toEqual` ignores a `title` that is
  // undefined, so such notices are listed without one.
  it.each([
    ['its code and message', { code: 'LIMIT', message: 'Too much' }, { title: 'LIMIT', description: 'Too much' }],
    ['a message of the bank alone', { code: 'mwexception', message: 'Closed' }, { description: 'Closed' }],
    ['nothing of the app beside a message without a code', { message: 'Closed' }, { description: 'Closed' }],
    ['a title of the app without a code', { message: '' }, { title: 'Something went wrong', description: '' }],
  ])('shows %s, once', async (_case, body, notice) => {
    const error = failure(400, body);
    // The same object comes first wrapped in `rejection`, then bare. The handler unwraps it and
    // remembers it, so the second arrival adds no notice.
    await handle({ rejection: error });
    await handle(error);
    expect(notices.danger.mock.calls).toEqual([[notice]]);
  });

  // The 401 carries a body with a code, but the status is asked first, so that body never becomes
  // a notice. The 304 has no body and the plain error neither status nor body.
  it.each([
    ['ends the session at a refused login token', failure(401, { code: 'no' }), 'session'],
    ['looks after the connection when no answer came', failure(0, { defaultPrevented: false }), 'network'],
    ['says nothing about a mistake in the code', new Error('x is not a function'), 'nothing'],
    ['says nothing about texts that have not changed', failure(304), 'nothing'],
  ])('%s', async (_case, error, consequence) => {
    await handle(error);
    expect(notices.danger).not.toHaveBeenCalled();
    expect(login.clearLoginData).toHaveBeenCalledTimes(consequence === 'session' ? 1 : 0);
    expect(network.checkConnectionAndRaiseError).toHaveBeenCalledTimes(consequence === 'network' ? 1 : 0);
  });

  it.each([
    ['Failed to fetch dynamically imported module: https://app/chunk-A.js', true],
    ['Importing a module script failed.', false],
  ])('says why a page does not come: %s', async (message, isOffline) => {
    // Plays the real service's part: `defaultPrevented` set to true says that the offline page has
    // taken over. The handler reads it right after the call and asks to try again only if it is
    // still false.
    network.checkConnectionAndRaiseError.mockImplementationOnce(({ json }) => (json.defaultPrevented = isOffline));
    await handle(new TypeError(message));
    const notice = { description: 'Please try again' };
    expect(notices.danger.mock.calls).toEqual(isOffline ? [] : [[notice]]);
  });

  it('tells that something went wrong when a button got an answer without a price', async () => {
    await handle(new IncompleteAnswer('No price'));
    expect(notices.danger.mock.calls).toEqual([[{ title: 'Something went wrong', description: '' }]]);
  });

  it('says so when the phone could not open an address that was tapped', async () => {
    // Both failures have the same code; only the operation `open` leads to a notice, so two errors
    // make one.
    await handle({ code: '500', operation: 'open', message: 'No app for this' });
    await handle({ code: '500', operation: 'register', message: 'No push service' });
    expect(notices.danger.mock.calls).toEqual([[{ description: 'Your phone could not open this' }]]);
  });

  it('writes down of a request only where it went', async () => {
    await handle(failure(400, { code: 'LIMIT' }));
    // Comparing the whole list also shows that nothing else was written, such as a fault caught
    // inside `handleError`.
    expect(written).toEqual(['POST /api/public/v1/oauth/token: 400 Refused']);
  });
});
