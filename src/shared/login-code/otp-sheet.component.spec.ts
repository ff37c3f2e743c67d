/*
 * Opens the sheet for one-time codes against stubbed services and follows it from the request for
 * a code to its end. `openSheet` sets up the module, renders the component for a mode and an
 * optional journey, opens it and hands back the stubs. A test then pushes codes through `sms` as
 * if they had arrived on the phone, and reads the sheet from the document, the component's outputs
 * from `outcome` and reported failures from `told`.
 */
import { provideHttpClient } from '@angular/common/http';
import { provideHttpClientTesting } from '@angular/common/http/testing';
import { ErrorHandler } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { NEVER, of, Subject, throwError } from 'rxjs';

import { FlowManager } from '#core/flows/flow-manager';
import { NotificationService } from '#core/ui/notification.service';
import { provideTestTexts } from '#kit/testing/test-texts';
import { DeviceUUIDFacade } from '#shared/application/device-uuid.facade';
import { SoftTokenApp } from '#shared/second-factor/soft-token-app';
import { LoginFacade } from '#shared/session/login.facade';

import type { OtpJourney, OtpMode } from './otp-journey';
import { OtpSheetComponent } from './otp-sheet.component';
import { SmsCodes } from './sms-codes';

/**
 * Searched in the whole document, so the sheet need not lie inside the fixture. One that is on its
 * way out does not count: null means closed, even while it is still leaving.
 */
const sheet = () => document.querySelector<HTMLElement>('.qui-hub:not(.qui-leaving *)');
const boxes = () => [...(sheet()?.querySelectorAll<HTMLInputElement>('.qui-otp-field__input') ?? [])];

async function openSheet(mode: OtpMode, journey?: Partial<OtpJourney>) {
  // Handed out at each `next()` call, so one subject serves a sheet that is opened twice.
  const sms = new Subject<string>();
  const login = {
    loginData: { smsOtpPhoneMasked: '966******123' },
    countdownMFA: { current$: of(42) },
    getMfa: vi.fn(() => of({})),
    doMfa: vi.fn(() => of({}) as unknown),
    startMfaCountdown: vi.fn(),
    forgetMfa: vi.fn(),
  };
  // Shared by the error handler and the danger notice, so a test that expects exactly one call
  // also rules out a second report by the other way.
  const told = vi.fn();
  TestBed.configureTestingModule({
    providers: [
      ...[provideTestTexts(), provideHttpClient(), provideHttpClientTesting()],
      { provide: ErrorHandler, useValue: { handleError: told } },
      { provide: DeviceUUIDFacade, useValue: { deviceUUID: { value: 'phone-1' } } },
      {
        provide: FlowManager,
        useValue: { addHook: () => 1, removeHook: () => undefined, getCurrentFlow: () => undefined },
      },
      { provide: LoginFacade, useValue: login },
      { provide: NotificationService, useValue: { danger: told } },
      { provide: SmsCodes, useValue: { next: () => sms } },
      { provide: SoftTokenApp, useValue: { code$: NEVER, launch: () => NEVER } },
    ],
  });
  const fixture = TestBed.createComponent(OtpSheetComponent);
  fixture.componentRef.setInput('mode', mode);
  fixture.componentRef.setInput('journey', journey);
  fixture.componentRef.setInput('phoneNumber', '966512345678');
  // One list for both outputs, so that a test sees their order and any repetition.
  const outcome: string[] = [];
  fixture.componentInstance.doMfa.subscribe(() => outcome.push('done'));
  fixture.componentInstance.cancelOTP.subscribe(() => outcome.push('cancelled'));
  // The inputs have to be in place before `openOtp` acts on the mode and the journey.
  await fixture.whenStable();
  fixture.componentInstance.openOtp();
  await fixture.whenStable();
  return { fixture, login, outcome, sms, told };
}

describe('the sheet for one-time codes', () => {
  // `sheet()` searches the whole document, so what one test has rendered must be gone before the
  // next.
  afterEach(() => TestBed.resetTestingModule());

  it('checks the code that comes by SMS without a tap, and knows the phone', async () => {
    const { login, outcome, sms } = await openSheet('login');
    expect(sheet()!.textContent).toContain('+966 *** *** 123');
    sms.next('4821');
    await vi.waitFor(() => expect(outcome).toEqual(['done']));
    expect(login.doMfa).toHaveBeenCalledExactlyOnceWith('OTP', '4821', 'phone-1');
    expect(sheet()).toBeNull();
  });

  it('asks for no code in a sign-up, whose first request has sent one', async () => {
    // This journey brings no `requestOtp`, so a request for a code would go through the login,
    // where `getMfa` would record it.
    const { login } = await openSheet('signUp', { doMfa: () => of({}) });
    expect(boxes()).toHaveLength(4);
    expect(login.startMfaCountdown).toHaveBeenCalledOnce();
    expect(login.getMfa).not.toHaveBeenCalled();
  });

  it('takes only a real "true" for a right code in onboarding', async () => {
    // The text 'false' and the empty object are both truthy, so a plain truthiness test would let
    // them pass. Each check takes the next answer: 1111 gets 'false', 2222 gets {} and 3333 gets
    // true.
    const answers: unknown[] = ['false', {}, true];
    const requestOtp = vi.fn(() => of({}));
    const { fixture, outcome, sms } = await openSheet('onboarding', { requestOtp, doMfa: () => of(answers.shift()) });
    expect(requestOtp).toHaveBeenCalledExactlyOnceWith('966512345678');
    for (const code of ['1111', '2222', '3333']) {
      // A refused code must have been cleared from the boxes before the next one comes.
      await vi.waitFor(() => expect(boxes().map(({ value }) => value)).toEqual(['', '', '', '']));
      expect(outcome).toEqual([]);
      sms.next(code);
      await fixture.whenStable();
    }
    await vi.waitFor(() => expect(outcome).toEqual(['done']));
  });

  it('says why the bank sends no code', async () => {
    const refusal = throwError(() => ({ status: 400, json: { message: 'Try again in 15 minutes.' } }));
    const { fixture } = await openSheet('onboarding', { requestOtp: () => refusal, doMfa: () => of(true) });
    await fixture.whenStable();
    expect(sheet()!.querySelector('[role=alert]')!.textContent).toContain('Try again in 15 minutes.');
  });

  it('ends when the bank takes no more codes, so that the next try gets a new one', async () => {
    const locked = throwError(() => ({ status: 400, json: { code: '641', message: 'Start again.' } }));
    const { login, outcome, sms, told } = await openSheet('login');
    // Setting this after the opening is early enough, as `doMfa` is not called until a code comes.
    login.doMfa.mockReturnValue(locked);
    sms.next('1111');
    // Nothing is awaited here: the subject and the failing observable both deliver synchronously,
    // so the sheet has to be cancelled by the time `next` returns.
    expect(outcome).toEqual(['cancelled']);
    expect(login.forgetMfa).toHaveBeenCalledOnce();
    expect(told).toHaveBeenCalledExactlyOnceWith({ description: 'Start again.' });
  });

  it('begins anew at every opening', async () => {
    const { fixture, login, outcome, sms } = await openSheet('login');
    // Fails the first check only. The second falls back to the stub's default success, so 1234
    // ends in 'done'.
    login.doMfa.mockReturnValueOnce(throwError(() => ({ status: 400, json: { code: '641' } })));
    sms.next('1111');
    fixture.componentInstance.openOtp();
    await fixture.whenStable();
    expect(boxes().map(({ value }) => value)).toEqual(['', '', '', '']);
    sms.next('1234');
    await vi.waitFor(() => expect(outcome).toEqual(['cancelled', 'done']));
  });
});
