import {
  ChangeDetectionStrategy,
  Component,
  computed,
  DestroyRef,
  ErrorHandler,
  inject,
  input,
  type OnInit,
  output,
  signal,
  viewChild,
} from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { finalize, type Observable, Subscription } from 'rxjs';

import { errorBody, isRefusal, type Response } from '#core/http/response';
import { BusyIndicatorService } from '#core/ui/busy-indicator.service';
import { NotificationService } from '#core/ui/notification.service';
import { DeviceUUIDFacade } from '#shared/application/device-uuid.facade';
import { isForErrorHandler, refusalText } from '#shared/page/failures';
import { CodeCheck } from '#shared/second-factor/code-check';
import { CodeEntryComponent } from '#shared/second-factor/code-entry.component';
import { otpPhoneNumber } from '#shared/second-factor/phone-number';
import { LoginFacade } from '#shared/session/login.facade';

import type { OtpJourney, OtpMode } from './otp-journey';
import { SmsCodes } from './sms-codes';

/** How long the boxes show a wrong code. */
const WRONG_MS = 800;
/** The third wrong code: the bank takes no other one for this try. */
const LOCKED = '641';

/** Gets a one-time code from the customer and has it checked. `app-otp-sheet` makes a new one at every opening. */
@Component({
  selector: 'app-otp-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CodeEntryComponent],
  providers: [BusyIndicatorService, CodeCheck],
  template: `
    <app-code-entry
      [busyIndicator]="busyIndicator"
      [canUseToken]="!!receiver()?.hasSoftToken"
      [form]="code.form"
      [isReady]="isReady()"
      [isSent]="isSent()"
      [mark]="code.mark()"
      [method]="method()"
      [phoneNumber]="shownPhoneNumber()"
      [secondsLeft]="secondsLeft()"
      [problem]="code.problem()"
      [wrongMessage]="code.message()"
      (complete)="checkCode()"
      (giveUp)="cancelOTP.emit()"
      (resend)="requestSms()"
      (useSms)="changeMethod('OTP')"
      (useToken)="changeMethod('TOKEN')"
    />
  `,
})
export class OtpComponent implements OnInit {
  private readonly errorHandler = inject(ErrorHandler);
  private readonly phone = inject(DeviceUUIDFacade);
  private readonly loginFacade = inject(LoginFacade);
  private readonly notifications = inject(NotificationService);
  private readonly smsCodes = inject(SmsCodes);
  protected readonly busyIndicator = inject(BusyIndicatorService);
  protected readonly code = inject(CodeCheck);
  private readonly codeEntry = viewChild.required(CodeEntryComponent);

  readonly mode = input.required<OtpMode>();
  /** The login itself needs none. */
  readonly journey = input<OtpJourney>();
  /** Where the code goes in onboarding: country code and number, without a plus. */
  readonly phoneNumber = input('');

  /** The code was right. */
  readonly doMfa = output();
  /** The customer gave up, or the bank takes no more codes. */
  readonly cancelOTP = output();

  protected readonly method = signal<'OTP' | 'TOKEN'>('OTP');
  protected readonly isReady = signal(false);
  protected readonly isSent = signal(true);
  private readonly countdown = toSignal(this.loginFacade.countdownMFA.current$);
  /** Without a countdown another code can be requested at once. */
  protected readonly secondsLeft = computed(() =>
    this.isReady() && this.code.mark() !== 'right' ? (this.countdown() ?? 0) : undefined,
  );
  protected readonly receiver = computed(() => this.journey()?.otpReceiver ?? this.loginFacade.loginData);
  protected readonly shownPhoneNumber = computed(() => {
    const masked = this.receiver()?.smsOtpPhoneMasked;
    const number = this.phoneNumber();
    if (masked) return `+${otpPhoneNumber(masked)}`;
    return number && `+${number.slice(0, 3)} *** *** ${number.slice(-3)}`;
  });
  private sms = Subscription.EMPTY;
  /** A check got no response, so the bank may have used the code up. */
  private isCodeUnsettled = false;

  constructor() {
    inject(DestroyRef).onDestroy(() => this.sms.unsubscribe());
  }

  ngOnInit(): void {
    if (this.mode() !== 'signUp') return this.requestSms();
    // The request that began the sign-up has sent the first code.
    this.loginFacade.startMfaCountdown();
    this.followSms();
    this.isReady.set(true);
  }

  askToCancel(): void {
    this.codeEntry().askToCancel();
  }

  protected changeMethod(method: 'OTP' | 'TOKEN'): void {
    this.sms.unsubscribe();
    this.method.set(method);
    this.code.changeMethod(method);
    if (method === 'OTP') this.requestSms();
  }

  protected requestSms(): void {
    if (this.busyIndicator.isBusy()) return;
    this.isCodeUnsettled = false;
    this.followSms();
    this.code.forgetMessages();
    this.code
      .whileBusy(this.sendCode())
      .pipe(finalize(() => this.isReady.set(true)))
      .subscribe({
        next: () => this.isSent.set(true),
        error: (failure) => {
          this.isSent.set(false);
          // An earlier code may still be good, so the boxes stay.
          this.code.showProblem(refusalText(failure, 'public.auth.components.otp.notSent'));
          if (isForErrorHandler(failure)) this.errorHandler.handleError(failure);
        },
      });
  }

  protected checkCode(): void {
    const code = this.code.take(this.method());
    if (!code) return;
    this.code.whileBusy(this.check(code)).subscribe({
      next: (answer) => {
        const isRight = this.mode() !== 'onboarding' || answer === true;
        if (isRight) this.code.showRight(() => this.doMfa.emit());
        else this.code.showWrong('', WRONG_MS);
      },
      error: (failure: Response) => this.refuse(failure),
    });
  }

  private check(code: string): Observable<unknown> {
    const journey = this.journey();
    if (journey) return journey.doMfa(this.method(), code);
    return this.loginFacade.doMfa(this.method(), code, this.phone.deviceUUID.value);
  }

  private sendCode(): Observable<unknown> {
    return this.journey()?.requestOtp?.(this.phoneNumber()) ?? this.loginFacade.getMfa();
  }

  private refuse(failure: Response): void {
    const { code, message = '' } = errorBody(failure);
    if (code === LOCKED) {
      this.loginFacade.forgetMfa(); // the next try gets a new code at once
      this.notifications.danger({ description: message });
      return this.cancelOTP.emit();
    }
    if (isRefusal(failure) && failure.status !== 401) {
      if (this.isCodeUnsettled) this.loginFacade.forgetMfa(); // only a new code may help, and without a wait
      return this.code.showWrong(message, WRONG_MS);
    }
    this.isCodeUnsettled = true;
    this.code.startAnew();
    this.code.showProblem('public.auth.components.otp.notChecked');
    if (isForErrorHandler(failure)) this.errorHandler.handleError(failure);
    if (failure.status === 401) this.cancelOTP.emit();
  }

  private followSms(): void {
    this.sms.unsubscribe();
    this.sms = this.smsCodes.next(this.code.form.otpCode.pinCodeLength).subscribe({
      next: (code) => this.code.fillIn('OTP', code),
      error: (failure) => this.errorHandler.handleError(failure),
    });
  }
}
