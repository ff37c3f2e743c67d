import { ChangeDetectionStrategy, Component, computed, DestroyRef, inject, signal, viewChild } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { finalize, type Observable, Subscription, take, timer } from 'rxjs';

import { OtpRequestEnums } from '#api/records/otp';
import type { MfaEx } from '#api/records/second-factor';
import { AppService } from '#app/application/app.service';
import { FlowManager } from '#core/flows/flow-manager';
import { errorBody, type Response } from '#core/http/response';
import { MfaService } from '#core/records/mfa.service';
import { BusyIndicatorService } from '#core/ui/busy-indicator.service';
import { NotificationService } from '#core/ui/notification.service';
import { LoginFacade } from '#features/public/auth/login.facade';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { AppDeviceService } from '#native/device/app-device.service';

import { CodeEntryComponent, type CodeMark } from './code-entry.component';
import { MfaAuthService } from './mfa-auth.service';
import { MfaFormModel } from './mfa-form.model';
import { otpPhoneNumber } from './phone-number';
import { SoftTokenApp } from './soft-token-app';

/** How long the boxes show whether the code was right. */
const MARK_MS = 500;

const REFUSAL_TEXTS: Partial<Record<string, string>> = {
  OTP: 'public.auth.pages.otp.validateSms.error',
  TOKEN: 'public.auth.pages.otp.validateToken.error',
};

/** Gets a code from the customer and has it checked, for one transaction. */
@Component({
  selector: 'app-mfa-auth',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CodeEntryComponent, QuiButtonModule, QuiSeparatorModule, QuiTextModule, TranslatePipe],
  providers: [BusyIndicatorService],
  template: `
    <app-code-entry
      [busyIndicator]="busyIndicator"
      [canUseSms]="isAllowed('OTP')"
      [canUseToken]="canUseToken()"
      [form]="form"
      [isReady]="!!answer()"
      [mark]="mark()"
      [method]="selectedMethod()"
      [phoneNumber]="phoneNumber()"
      [secondsLeft]="secondsLeft()"
      [wrongMessage]="wrongMessage()"
      (complete)="onOtpComplete()"
      (giveUp)="mfaService.cancelMfa()"
      (resend)="resendSms()"
      (useSms)="changeMethod('OTP')"
      (useToken)="changeMethod('TOKEN')"
    />
    @if (hasFailed()) {
      <qui-text align="center">{{ 'private.mfa.not_loaded' | translate }}</qui-text>
      <qui-separator type="empty" />
      <qui-button type="full" typeStyle="secondary" [text]="'common.retry' | translate" (execute)="loadMfa()" />
    }
  `,
})
export class MfaAuthComponent {
  private readonly appService = inject(AppService);
  private readonly destroyRef = inject(DestroyRef);
  private readonly device = inject(AppDeviceService);
  private readonly flowManager = inject(FlowManager);
  private readonly loginFacade = inject(LoginFacade);
  private readonly mfaAuth = inject(MfaAuthService);
  private readonly notifications = inject(NotificationService);
  private readonly tokenApp = inject(SoftTokenApp);
  private readonly translate = inject(TranslateService);
  protected readonly busyIndicator = inject(BusyIndicatorService);
  protected readonly mfaService = inject(MfaService);

  private readonly codeEntry = viewChild.required(CodeEntryComponent);
  private tokenCodes = Subscription.EMPTY;
  /** From a full code until the boxes are empty again: each code is checked once. */
  private isChecking = false;

  protected readonly form = new MfaFormModel();
  protected readonly answer = toSignal(this.mfaAuth.mfaResponse.current$);
  private readonly failure = toSignal(this.mfaAuth.mfaResponse.currentError$);
  protected readonly hasFailed = computed(() => !!this.failure());
  protected readonly secondsLeft = toSignal(this.mfaService.countdown$);
  protected readonly selectedMethod = signal<string | undefined>(undefined);
  protected readonly mark = signal<CodeMark>(undefined);
  protected readonly wrongMessage = signal('');
  protected readonly canUseToken = computed(
    () => !!this.loginFacade.loginData?.hasSoftToken && this.isAllowed('TOKEN'),
  );
  protected readonly phoneNumber = computed(() => {
    const masked = this.answer()?.mobileSelected ?? this.loginFacade.loginData?.smsOtpPhoneMasked;
    return masked && `+${otpPhoneNumber(masked)}`;
  });

  constructor() {
    this.loadMfa();
    this.startCountdown();
    this.mfaAuth.mfaResponse.valueNotNull$
      .pipe(take(1), takeUntilDestroyed())
      .subscribe((answer) => this.changeMethod(firstMethod(answer)));
  }

  askToCancel(): void {
    this.codeEntry().askToCancel();
  }

  protected isAllowed(method: string): boolean {
    return !!this.answer()?.allowedTypes?.includes(method);
  }

  protected loadMfa(): void {
    this.mfaAuth.loadMfa();
    this.busyIndicator.waitForKernGetResponseSecure(this.mfaAuth.mfaResponse);
  }

  protected changeMethod(method: string): void {
    if (method === this.selectedMethod()) return;
    this.form.clear();
    this.wrongMessage.set('');
    this.selectedMethod.set(method);
    this.tokenCodes.unsubscribe();
    if (method === 'OTP') this.requestSms();
    if (method === 'TOKEN') this.askTokenApp();
  }

  protected resendSms(): void {
    if (!this.busyIndicator.isBusy()) this.requestSms();
  }

  protected onOtpComplete(): void {
    const method = this.selectedMethod();
    if (this.isChecking || !method) return;
    this.isChecking = true;
    // What was said of the last code must not stand beside this one.
    this.notifications.hideAllNotifications();
    this.wrongMessage.set('');
    const { value } = method === 'TOKEN' ? this.form.tokenCode : this.form.otpCode;
    this.whileBusy(this.mfaAuth.validateMfa(method, value)).subscribe({
      next: () => this.showMark('right', () => this.mfaService.successMfa()),
      error: (failure: Response) => this.refuse(method, failure),
    });
  }

  private requestSms(): void {
    this.whileBusy(this.mfaAuth.requestSMS()).subscribe((isSent) => {
      if (isSent) return this.startCountdown();
      this.tell('common.error_message.try_again');
      this.mfaService.initCountdown(0);
    });
  }

  private askTokenApp(): void {
    const error = (failure: { message?: unknown }) => {
      if (this.device.isNative) this.tell('common.error_message.unexpected', String(failure.message ?? ''));
    };
    this.tokenCodes = this.tokenApp.code$.pipe(takeUntilDestroyed(this.destroyRef)).subscribe({
      next: (code) => {
        if (!this.isChecking) this.form.tokenCode.value = code;
      },
      error,
    });
    this.tokenApp.launch().subscribe({ error });
  }

  private refuse(method: string, failure: Response): void {
    const { message = '', details = [] } = errorBody(failure);
    const isSessionLost = failure.status === 401 || details.some(({ code }) => code === '401');
    // With the session the sheet goes, and with it the place where the bank's message would stand.
    this.tell(REFUSAL_TEXTS[method] ?? 'common.error_message.try_again', isSessionLost ? message : '');
    if (isSessionLost) return void this.logOut();
    this.wrongMessage.set(message);
    this.showMark('wrong', () => {
      this.form.clear();
      this.isChecking = false;
    });
  }

  private async logOut(): Promise<void> {
    this.mfaService.cancelMfa();
    await this.loginFacade.doLogout();
    await this.flowManager.resetFlowStack();
  }

  private startCountdown(): void {
    const milliseconds = this.appService.getMFACoodolwn() ?? 0;
    this.mfaService.initCountdown(Math.trunc(milliseconds / 1000));
  }

  private showMark(mark: CodeMark, then: () => void): void {
    this.mark.set(mark);
    timer(MARK_MS)
      .pipe(takeUntilDestroyed(this.destroyRef))
      .subscribe(() => {
        this.mark.set(undefined);
        then();
      });
  }

  private whileBusy<T>(work$: Observable<T>): Observable<T> {
    this.busyIndicator.addBusyIndicator(work$);
    return work$.pipe(
      takeUntilDestroyed(this.destroyRef),
      finalize(() => this.busyIndicator.removeBusyIndicator(work$)),
    );
  }

  private tell(title: string, description = ''): void {
    this.notifications.danger({ title: this.translate.instant(title), description });
  }
}

/** What the bank proposes. A type that the app has never heard of gives way to the SMS. */
function firstMethod({ type, allowedTypes = [] }: MfaEx): string {
  if (type && type in OtpRequestEnums.Type) return type;
  return allowedTypes.includes('OTP') ? 'OTP' : 'TOKEN';
}
