/*
 * Runs the sheet against a fake bank and judges it by the requests made, the boxes and texts
 * shown, and the outcome given to the waiting transaction. A sheet test calls create, which sets
 * the bank's answers, then ask, which starts a check through MfaService and so opens the sheet;
 * later steps swap an answer, then type or press. The recording arrays are shared and emptied
 * before each test. The last table calls tokenCodeIn directly.
 */
import { provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { config, distinctUntilChanged, NEVER, type Observable, of, Subject, throwError } from 'rxjs';

import { MfaEx, type MfaStateUpdate } from '#api/records/common/second-factor';
import { FlowManager } from '#core/flows/flow-manager';
import { MfaService } from '#core/records/mfa.service';
import { NotificationService } from '#core/ui/notification.service';
import { provideTestTexts } from '#kit/testing/test-texts';

import { AppService } from '../application/app.service';
import { LinkPause } from '../links/link-pause';
import { LoginFacade } from '../session/login.facade';
import { MfaComponent } from './mfa.component';
import { MfaAuthApi } from './mfa-auth.api';
import { SoftTokenApp, tokenCodeIn } from './soft-token-app';

type Answer = Observable<unknown>;

describe('the second factor of a transaction', () => {
  // One entry per patch request, with state, type and value joined by spaces and absent parts left
  // out: "SENT OTP" asks for an SMS, "VALIDATED OTP 1234" checks a code.
  const sent: (string | undefined)[] = [];
  const told: (string | undefined)[] = [];
  // A plain Subject keeps nothing, so a code emitted while nobody listens is lost instead of
  // reaching a later subscriber.
  const tokenCodes = new Subject<string>();
  const launch = vi.fn(() => NEVER);
  let hooks: ((event: object) => unknown)[];
  // Read again at every call, so a test can replace one answer between two steps; create puts back
  // answers that succeed.
  let answers: { get: Answer; sms: Answer; check: Answer };

  // Skips a hub inside a .qui-leaving element, so null means closed even if the old markup is
  // still in the document.
  const sheet = () => document.querySelector<HTMLElement>('.qui-hub:not(.qui-leaving *)');
  const boxes = () => [...(sheet()?.querySelectorAll<HTMLInputElement>('.qui-otp-field__input') ?? [])];
  const press = (text: string) => {
    const buttons = [...document.querySelectorAll<HTMLElement>('.cdk-overlay-container [role=button], button')];
    // The topmost: what lies below cannot be pressed.
    buttons
      .reverse()
      .find((button) => button.textContent?.includes(text) && !button.closest('.qui-leaving'))
      ?.click();
  };

  async function create({ type = 'OTP', hasSoftToken = true } = {}) {
    answers = { get: of(new MfaEx({ type, allowedTypes: ['OTP', 'TOKEN'] })), sms: of({}), check: of({}) };
    const flowManager = {
      addHook: (_event: string, _type: string, hook: (event: object) => unknown) => hooks.push(hook),
      removeHook: () => undefined,
      getCurrentFlow: () => ({ module: 'private/cards' }),
      resetFlowStack: vi.fn(),
    };
    const patchMfaAuth = ({ body }: { body: MfaStateUpdate }) => {
      sent.push([body.state, body.type, body.value].filter(Boolean).join(' '));
      return body.state === 'SENT' ? answers.sms : answers.check;
    };
    TestBed.configureTestingModule({
      providers: [
        provideTestTexts(),
        provideHttpClientTesting(),
        { provide: FlowManager, useValue: flowManager },
        { provide: LoginFacade, useValue: { loginData: { hasSoftToken }, doLogout: () => Promise.resolve() } },
        { provide: MfaAuthApi, useValue: { getMfaAuth: () => answers.get, patchMfaAuth } },
        {
          provide: NotificationService,
          useValue: {
            danger: ({ title }: { title?: string }) => told.push(title),
            hideAllNotifications: () => (told.length = 0),
          },
        },
        { provide: SoftTokenApp, useValue: { code$: tokenCodes, launch } },
      ],
    });
    TestBed.inject(AppService).setMFACooldown(60_000);
    const fixture = TestBed.createComponent(MfaComponent);
    const results: boolean[] = [];
    // Each call adds one waiting check. Its outcome lands in results, and results stays empty
    // while the sheet is undecided.
    const ask = async () => {
      const mfaService = TestBed.inject(MfaService);
      mfaService.checkMfa({ state: 'MFA' }).subscribe(({ isSuccessMfa }) => results.push(isSuccessMfa));
      await fixture.whenStable();
    };
    const type4 = async (code: string) => {
      for (const digit of code) {
        // Looked up anew for each digit, because the field is expected to move the focus on; with
        // one fixed box the digits would overwrite each other.
        const box = document.activeElement as HTMLInputElement;
        box.value = digit;
        box.dispatchEvent(new InputEvent('input', { data: digit, inputType: 'insertText', bubbles: true }));
      }
      await fixture.whenStable();
    };
    await fixture.whenStable();
    return { fixture, results, ask, type: type4, flowManager };
  }

  // What the bank's failures come to is the work of the app's error handler, which hears of them a moment later.
  beforeAll(() => void (config.onUnhandledError = () => undefined));
  afterAll(async () => {
    // RxJS reports unhandled errors from a timer, so one more turn lets the last ones reach the
    // silent handler before it is removed; after that they would be thrown.
    await new Promise((resolve) => setTimeout(resolve));
    config.onUnhandledError = null;
  });
  beforeEach(() => {
    sent.length = told.length = 0;
    hooks = [];
    launch.mockClear();
  });
  afterEach(() => {
    TestBed.inject(MfaService).cancelMfa();
  });

  it('holds links back while it is open, and leaves no check to the next session', async () => {
    const { ask, fixture, results } = await create();
    const held: boolean[] = [];
    TestBed.inject(LinkPause)
      .isLoading$.pipe(distinctUntilChanged())
      .subscribe((isOn) => held.push(isOn));
    await ask();
    // This call ends the first check, and destroying the component ends the second, hence two
    // false results. Nothing is awaited between this call and the next ask, and held must show one
    // unbroken pause.
    TestBed.inject(MfaService).cancelMfa();
    await ask();
    fixture.destroy();
    expect(held).toEqual([false, true, false]);
    expect(results).toEqual([false, false]);
  });

  it('sends an SMS, checks the code once and lets the transaction go on', async () => {
    const { ask, type, results } = await create();
    await ask();
    const check = new Subject<object>();
    answers.check = check;
    await type('1234');
    // The fourth box already holds "4", so this event completes the same code again while the
    // first check is unanswered; it must not send a second request.
    boxes()[3].dispatchEvent(new InputEvent('input', { data: '4', bubbles: true }));
    expect(sent).toEqual(['SENT OTP', 'VALIDATED OTP 1234']);
    check.next({});
    await vi.waitFor(() => expect(results).toEqual([true]));
    expect(sheet()).toBeNull();
  });

  it('starts anew after a wrong code, and the next transaction hears nothing of it', async () => {
    const { ask, type, results, fixture } = await create();
    await ask();
    answers.check = throwError(() => ({ status: 400, json: { message: 'Wrong!', details: [{ code: '77' }] } }));
    await type('9999');
    expect(sheet()!.textContent).toContain('Wrong!');
    expect(told).toEqual([]); // the sheet says it
    // Typing goes on only once the four boxes are empty, since a leftover digit would mix with the
    // new code.
    await vi.waitFor(() => expect(boxes().map(({ value }) => value)).toEqual(['', '', '', '']));
    answers.check = of({});
    await type('1234');
    await vi.waitFor(() => expect(results).toEqual([true]));
    await ask();
    await fixture.whenStable();
    expect(sheet()!.textContent).not.toContain('Wrong!');
  });

  it('calls no code wrong that nobody could check', async () => {
    const { ask, type, results } = await create();
    await ask();
    // Status 0 is what Angular reports when no response arrived: the code was neither accepted nor
    // refused, and may be typed again.
    answers.check = throwError(() => ({ status: 0 }));
    await type('1234');
    expect(sheet()!.textContent).toContain('otp.notChecked');
    expect(sheet()!.textContent).not.toContain('titleWrongCode');
    answers.check = of({});
    await type('1234');
    await vi.waitFor(() => expect(results).toEqual([true]));
  });

  // The second case puts 401 after another detail, so looking at the first detail alone would miss
  // it. Both cases end the check with false, unlike the detail 77 above, which allows another try.
  it.each([
    ['status 401', { status: 401 }],
    ['the detail 401', { status: 400, json: { details: [{ code: '5' }, { code: '401' }] } }],
  ])('gives the transaction up when the session is lost (%s)', async (_case, failure) => {
    const { ask, type, results, flowManager } = await create();
    await ask();
    answers.check = throwError(() => failure);
    await type('9999');
    await vi.waitFor(() => expect(flowManager.resetFlowStack).toHaveBeenCalled());
    expect([results, sheet()]).toEqual([[false], null]);
  });

  it('asks before "back" gives up, and asks again for the next transaction', async () => {
    const { ask, results, fixture } = await create();
    // While the sheet is closed the hook returns false and "back" goes through; once it is open,
    // true holds the event back and the customer is asked.
    expect(hooks[0]({})).toBeFalsy();
    await ask();
    expect(hooks[0]({})).toBe(true);
    await fixture.whenStable();
    expect(results).toEqual([]);
    press('sms.cancel.stop');
    await fixture.whenStable();
    expect([results, sheet(), document.querySelector('.qui-modal:not(.qui-leaving *)')]).toEqual([[false], null, null]);
    await ask();
    expect(sheet()).not.toBeNull();
  });

  // The 500 body has a message too, but the sheet is expected to show its own text there; the 400
  // message appears as it came.
  it.each([
    ['the bank is down', { status: 500, json: { message: 'Fault 7' } }, 'otp.notSent'],
    ['the bank gives a reason', { status: 400, json: { message: 'Too many codes.' } }, 'Too many codes.'],
  ])('offers another SMS at once when none could be sent: %s', async (_case, failure, text) => {
    const { ask, fixture } = await create();
    answers.sms = throwError(() => failure);
    await ask();
    await vi.waitFor(() => expect(sheet()!.textContent).toContain('sms.sendButton'));
    expect(sheet()!.querySelector('[role=alert]')!.textContent).toContain(text);
    answers.sms = of({});
    press('sms.sendButton');
    await fixture.whenStable();
    expect(sent).toEqual(['SENT OTP', 'SENT OTP']);
  });

  it('takes a code from the token app only while it asks for one', async () => {
    const { ask, fixture, results } = await create();
    await ask();
    // The sheet is asking for an SMS code at this point, so this one must be dropped: after the
    // switch, sent still holds only the SMS request.
    tokenCodes.next('654321');
    press('sms.switch_token');
    await fixture.whenStable();
    expect([launch.mock.calls.length, boxes().length, sent]).toEqual([1, 6, ['SENT OTP']]);
    tokenCodes.next('123456');
    await vi.waitFor(() => expect(results).toEqual([true]));
    expect(sent.at(-1)).toBe('VALIDATED TOKEN 123456');
  });

  // The columns are the proposed type, the requests made on opening and the number of boxes. TOKEN
  // and IVR open without a request, while an unknown type falls back to an SMS.
  it.each([
    ['TOKEN', [], 6],
    ['IVR', [], 4],
    ['CARRIER_PIGEON', ['SENT OTP'], 4],
  ])('begins with what the bank proposes: %s', async (type, requests, digits) => {
    const { ask } = await create({ type });
    await ask();
    expect([sent, boxes().length]).toEqual([requests, digits]);
  });

  it.each([
    ['did not answer', { status: 500 }, 'mfa.not_loaded'],
    ['refused', { status: 400, json: { message: 'Too many codes.' } }, 'Too many codes.'],
  ])('can ask the bank again when it %s', async (_case, failure, text) => {
    const { ask, fixture } = await create();
    const { get } = answers;
    answers.get = throwError(() => failure);
    await ask();
    expect(sheet()!.textContent).toContain(text);
    answers.get = get;
    press('common.retry');
    await fixture.whenStable();
    expect(sent).toEqual(['SENT OTP']);
  });
});

// The text after the first "=" counts, without hyphens: "12-34-56" becomes "123456", while
// "12-34-5" leaves five digits and fails the six-digit test. In "a=b&SECURITY_CODE=123456" the
// first "=" follows "a", so what remains is not a plain number.
it.each([
  ['orla://x?SECURITY_CODE=12-34-56', '123456'],
  ['SECURITY_CODE=12-34-5', undefined],
  ['SECURITY_CODE=abcdef', undefined],
  ['a=b&SECURITY_CODE=123456', undefined],
  ['CODE=123456', undefined],
  [undefined, undefined],
])('reads the code in "%s"', (message, code) => expect(tokenCodeIn(message)).toBe(code));
