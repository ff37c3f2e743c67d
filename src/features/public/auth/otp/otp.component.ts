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
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { TranslateService } from '@ngx-translate/core';
import { finalize, type Observable, Subscription, timer } from 'rxjs';

import { errorBody, type Response } from '#core/http/response';
import { BusyIndicatorService } from '#core/ui/busy-indicator.service';
import { NotificationService } from '#core/ui/notification.service';
import { FingerprintFacade } from '#features/settings/fingerprint.facade';
import { AppDeviceService } from '#native/device/app-device.service';
import { CodeEntryComponent, type CodeMark } from '#shared/second-factor/code-entry.component';
import { MfaFormModel } from '#shared/second-factor/mfa-form.model';
import { otpPhoneNumber } from '#shared/second-factor/phone-number';
import { SoftTokenApp } from '#shared/second-factor/soft-token-app';

import { LoginFacade } from '../login.facade';
import type { OtpJourney, OtpMode } from './otp-journey';
import { SmsCodes } from './sms-codes';

/** How long the boxes show whether a code was right. */
const RIGHT_MS = 500;
const WRONG_MS = 800;
/** The third wrong code: the bank takes no other one for this try. */
const LOCKED = '641';

/** Gets a one-time code from the customer and has it checked. `app-otp-sheet` makes a new one at every opening. */
@Component({
  selector: 'app-otp-component',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CodeEntryComponent],
  providers: [BusyIndicatorService],
  template: `
    <app-code-entry
      [busyIndicator]="busyIndicator"
      [canUseToken]="!!receiver()?.hasSoftToken"
      [form]="form"
      [isReady]="isReady()"
      [mark]="mark()"
      [method]="method()"
      [phoneNumber]="shownPhoneNumber()"
      [secondsLeft]="secondsLeft()"
      [wrongMessage]="message()"
      (complete)="checkCode()"
      (giveUp)="cancelOTP.emit()"
      (resend)="requestSms()"
      (useSms)="changeMethod('OTP')"
      (useToken)="changeMethod('TOKEN')"
    />
  `,
})
export class OtpComponent implements OnInit {
  private readonly destroyRef = inject(DestroyRef);
  private readonly device = inject(AppDeviceService);
  private readonly errorHandler = inject(ErrorHandler);
  private readonly fingerprintFacade = inject(FingerprintFacade);
  private readonly loginFacade = inject(LoginFacade);
  private readonly notifications = inject(NotificationService);
  private readonly smsCodes = inject(SmsCodes);
  private readonly tokenApp = inject(SoftTokenApp);
  private readonly translate = inject(TranslateService);

  readonly mode = input.required<OtpMode>();
  /** The login itself needs none. */
  readonly journey = input<OtpJourney>();
  /** Where the code goes in onboarding: country code and number, without a plus. */
  readonly phoneNumber = input('');

  /** The code was right. */
  readonly doMfa = output();
  /** The customer gave up, or the bank takes no more codes. */
  readonly cancelOTP = output();

  protected readonly busyIndicator = inject(BusyIndicatorService);
  protected readonly form = new MfaFormModel();
  protected readonly method = signal<'OTP' | 'TOKEN'>('OTP');
  protected readonly isReady = signal(false);
  protected readonly mark = signal<CodeMark>(undefined);
  protected readonly message = signal('');
  private readonly countdown = toSignal(this.loginFacade.countdownMFA.current$);
  /** Without a countdown another code can be asked for at once. */
  protected readonly secondsLeft = computed(() =>
    this.isReady() && this.mark() !== 'right' ? (this.countdown() ?? 0) : undefined,
  );
  protected readonly receiver = computed(() => this.journey()?.otpReceiver ?? this.loginFacade.loginData);
  protected readonly shownPhoneNumber = computed(() => {
    const masked = this.receiver()?.smsOtpPhoneMasked;
    const number = this.phoneNumber();
    if (masked) return `+${otpPhoneNumber(masked)}`;
    return number && `+${number.slice(0, 3)} *** *** ${number.slice(-3)}`;
  });

  private readonly codeEntry = viewChild.required(CodeEntryComponent);
  /** Where the current codes come from by themselves: the phone's messages or the token app. */
  private incoming = Subscription.EMPTY;
  /** From a full code until the boxes are empty again: each code is checked once. */
  private isChecking = false;

  ngOnInit(): void {
    this.destroyRef.onDestroy(() => this.incoming.unsubscribe());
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
    this.form.clear();
    this.message.set('');
    this.method.set(method);
    if (method === 'OTP') this.requestSms();
    else this.askTokenApp();
  }

  protected requestSms(): void {
    if (this.busyIndicator.isBusy()) return;
    this.followSms();
    this.message.set('');
    this.whileBusy(this.sendCode())
      .pipe(finalize(() => this.isReady.set(true)))
      .subscribe({
        error: (failure) => {
          // An earlier code may still be good, so the boxes stay.
          this.message.set(this.translate.instant('public.auth.components.otp.notSent'));
          this.errorHandler.handleError(failure);
        },
      });
  }

  protected checkCode(): void {
    if (this.isChecking) return;
    this.isChecking = true;
    const { value } = this.method() === 'TOKEN' ? this.form.tokenCode : this.form.otpCode;
    this.whileBusy(this.check(value)).subscribe({
      next: (answer) => {
        if (this.mode() === 'onboarding' && answer !== true) return this.showWrong('');
        this.message.set('');
        this.showMark('right', RIGHT_MS, () => this.doMfa.emit());
      },
      error: (failure: Response) => this.refuse(failure),
    });
  }

  private check(code: string): Observable<unknown> {
    const journey = this.journey();
    if (journey) return journey.doMfa(this.method(), code);
    return this.loginFacade.doMfa(this.method(), code, this.fingerprintFacade.deviceUUID.value);
  }

  private sendCode(): Observable<unknown> {
    const journey = this.journey();
    if (journey?.requestOtp) return journey.requestOtp(this.phoneNumber());
    return this.loginFacade.getMfa();
  }

  private refuse(failure: Response): void {
    const { code, message = '' } = errorBody(failure);
    if (code === LOCKED) {
      this.loginFacade.forgetMfa(); // the next try gets a new code at once
      this.notifications.danger({ description: message });
      return this.cancelOTP.emit();
    }
    if (failure.status >= 400 && failure.status < 500 && failure.status !== 401) return this.showWrong(message);
    // The bank has not looked at the code.
    this.message.set(this.translate.instant('public.auth.components.otp.notChecked'));
    this.startAnew();
    this.errorHandler.handleError(failure);
    if (failure.status === 401) this.cancelOTP.emit();
  }

  private showWrong(message: string): void {
    this.message.set(message);
    this.showMark('wrong', WRONG_MS, () => this.startAnew());
  }

  private startAnew(): void {
    this.form.clear();
    this.isChecking = false;
  }

  private showMark(mark: CodeMark, milliseconds: number, then: () => void): void {
    this.mark.set(mark);
    timer(milliseconds)
      .pipe(takeUntilDestroyed(this.destroyRef))
      .subscribe(() => {
        this.mark.set(undefined);
        then();
      });
  }

  private followSms(): void {
    this.incoming.unsubscribe();
    this.incoming = this.smsCodes.next(this.form.otpCode.pinCodeLength).subscribe({
      next: (code) => (this.form.otpCode.value = code),
      error: (failure) => this.errorHandler.handleError(failure),
    });
  }

  private askTokenApp(): void {
    const error = (failure: { message?: unknown }) => {
      if (!this.device.isNative) return;
      const title = this.translate.instant('common.error_message.unexpected');
      this.notifications.danger({ title, description: String(failure.message ?? '') });
    };
    this.incoming.unsubscribe();
    this.incoming = this.tokenApp.code$.subscribe({ next: (code) => (this.form.tokenCode.value = code), error });
    this.tokenApp.launch().subscribe({ error });
  }

  private whileBusy<T>(work$: Observable<T>): Observable<T> {
    this.busyIndicator.addBusyIndicator(work$);
    return work$.pipe(
      takeUntilDestroyed(this.destroyRef),
      finalize(() => this.busyIndicator.removeBusyIndicator(work$)),
    );
  }
}
