/*
 * Takes one transaction through its second factor: loads the record, picks a method, collects a
 * code and has it validated. `MfaAuthService` makes the requests, `CodeCheck` holds the form, the
 * marks and the messages, and the code entry displays them and reports what the customer does. The
 * first record to arrive selects the method, and for an SMS that also requests the code. A right
 * code ends in `successMfa`, a wrong one in an emptied field, and a lost session in a logout.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal, viewChild } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { take } from 'rxjs';

import { OtpRequestEnums } from '#api/records/common/otp';
import type { MfaEx } from '#api/records/common/second-factor';
import { FlowManager } from '#core/flows/flow-manager';
import { errorBody, isRefusal, type Response } from '#core/http/response';
import { MfaService } from '#core/records/mfa.service';
import { BusyIndicatorService } from '#core/ui/busy-indicator.service';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiTextModule } from '#kit/display/text/text.component';

import { AppService } from '../application/app.service';
import { refusalText } from '../page/failures';
import { LoginFacade } from '../session/login.facade';
import { CodeCheck } from './code-check';
import { CodeEntryComponent } from './code-entry.component';
import { MfaAuthService } from './mfa-auth.service';
import { otpPhoneNumber } from './phone-number';

/**
 * Titles of the notification for a lost session, by method. Other methods get a general text.
 */
const REFUSAL_TEXTS: Partial<Record<string, string>> = {
  OTP: 'public.auth.pages.otp.validateSms.error',
  TOKEN: 'public.auth.pages.otp.validateToken.error',
};

/** Gets a code from the customer and has it checked, for one transaction. */
@Component({
  selector: 'app-mfa-auth',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CodeEntryComponent, QuiButtonModule, QuiSeparatorModule, QuiTextModule, TranslatePipe],
  providers: [BusyIndicatorService, CodeCheck],
  template: `
    <app-code-entry
      [busyIndicator]="busyIndicator"
      [canUseSms]="isAllowed('OTP')"
      [canUseToken]="canUseToken()"
      [form]="code.form"
      [isReady]="!!answer()"
      [isSent]="isSent()"
      [mark]="code.mark()"
      [method]="selectedMethod()"
      [phoneNumber]="phoneNumber()"
      [secondsLeft]="secondsLeft()"
      [problem]="code.problem()"
      [wrongMessage]="code.message()"
      (complete)="onOtpComplete()"
      (giveUp)="mfaService.cancelMfa()"
      (resend)="resendSms()"
      (useSms)="changeMethod('OTP')"
      (useToken)="changeMethod('TOKEN')"
    />
    @if (notLoaded(); as reason) {
      <qui-text align="center">{{ reason | translate }}</qui-text>
      <qui-separator type="empty" />
      <qui-button type="full" typeStyle="secondary" [text]="'common.retry' | translate" (execute)="loadMfa()" />
    }
  `,
})
export class MfaAuthComponent {
  private readonly appService = inject(AppService);
  private readonly flowManager = inject(FlowManager);
  private readonly loginFacade = inject(LoginFacade);
  private readonly mfaAuth = inject(MfaAuthService);
  /**
   * `CodeCheck` injects this same instance, since both are provided by this component. That is how
   * a request wrapped in `whileBusy` shows as busy in the code entry.
   */
  protected readonly busyIndicator = inject(BusyIndicatorService);
  protected readonly code = inject(CodeCheck);
  protected readonly mfaService = inject(MfaService);

  private readonly codeEntry = viewChild.required(CodeEntryComponent);

  protected readonly answer = toSignal(this.mfaAuth.mfaResponse.current$);
  private readonly failure = toSignal(this.mfaAuth.mfaResponse.currentError$);
  protected readonly notLoaded = computed(() => {
    const failure = this.failure();
    return failure ? refusalText(failure, 'private.mfa.not_loaded') : undefined;
  });
  protected readonly secondsLeft = toSignal(this.mfaService.countdown$);
  /**
   * Starts as true so that nothing is reported as unsent before an SMS was requested. A failed
   * request sets it to false, the next successful one back to true.
   */
  protected readonly isSent = signal(true);
  protected readonly selectedMethod = signal<string | undefined>(undefined);
  /**
   * The customer needs a soft token and the transaction has to allow it. Before the record has
   * arrived `isAllowed` is false, and so is this.
   */
  protected readonly canUseToken = computed(
    () => !!this.loginFacade.loginData?.hasSoftToken && this.isAllowed('TOKEN'),
  );
  /**
   * The number in the record goes before the one known from the login.
   */
  protected readonly phoneNumber = computed(() => {
    const masked = this.answer()?.mobileSelected ?? this.loginFacade.loginData?.smsOtpPhoneMasked;
    return masked && `+${otpPhoneNumber(masked)}`;
  });

  constructor() {
    this.loadMfa();
    this.startCountdown();
    // Waits for the first record, even if it comes only after a failed load and a retry. Later
    // records do not change the method, so they cannot undo the customer's choice.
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
    // Choosing the current method again must neither clear typed digits nor send another SMS.
    if (method === this.selectedMethod()) return;
    this.selectedMethod.set(method);
    this.code.changeMethod(method);
    if (method === 'OTP') this.requestSms();
  }

  protected resendSms(): void {
    if (!this.busyIndicator.isBusy()) this.requestSms();
  }

  protected onOtpComplete(): void {
    const method = this.selectedMethod();
    // `take` gives nothing while an earlier code is still being handled, so a repeated `complete`
    // does not send a second check.
    const code = method && this.code.take(method);
    if (!code) return;
    this.code.whileBusy(this.mfaAuth.validateMfa(method, code)).subscribe({
      // The transaction goes on only after the mark has shown for 500 ms. `showRight` does not
      // unlock `CodeCheck`, so no further code is taken in the meantime.
      next: () => this.code.showRight(() => this.mfaService.successMfa()),
      error: (failure: Response) => this.refuse(method, failure),
    });
  }

  private requestSms(): void {
    this.code.forgetMessages();
    this.code.whileBusy(this.mfaAuth.requestSMS()).subscribe({
      next: () => {
        this.isSent.set(true);
        this.startCountdown();
      },
      error: (failure: unknown) => {
        this.isSent.set(false);
        this.code.showProblem(refusalText(failure, 'public.auth.components.otp.notSent'));
        // No SMS went out, so there is no cooldown to sit through: the countdown is set to 0, not
        // to its usual length.
        this.mfaService.initCountdown(0);
      },
    });
  }

  private refuse(method: string, failure: Response): void {
    const { message = '', details = [] } = errorBody(failure);
    // A lost session shows either in the HTTP status or as the code "401" among the details of a
    // response with another status.
    const isSessionLost = failure.status === 401 || details.some(({ code }) => code === '401');
    if (!isRefusal(failure) && !isSessionLost) {
      // Nobody knows whether the code was right.
      this.code.startAnew();
      return this.code.showProblem('public.auth.components.otp.notChecked');
    }
    // `showWrong` empties the boxes after its mark and unlocks them for the next code.
    if (!isSessionLost) return this.code.showWrong(message);
    // With the session the sheet goes, and with it the place where the bank's message would stand.
    this.code.tell(REFUSAL_TEXTS[method] ?? 'common.error_message.try_again', message);
    void this.logOut();
  }

  /**
   * The waiting transaction is cancelled before the session ends, and the flow stack is reset only
   * once the logout has finished.
   */
  private async logOut(): Promise<void> {
    this.mfaService.cancelMfa();
    await this.loginFacade.doLogout();
    await this.flowManager.resetFlowStack();
  }

  /**
   * Runs at the start and after each SMS that was sent. The cooldown comes in milliseconds and is
   * cut to whole seconds, so 30500 gives 30; without one the countdown starts at 0.
   */
  private startCountdown(): void {
    const milliseconds = this.appService.getMFACooldown() ?? 0;
    this.mfaService.initCountdown(Math.trunc(milliseconds / 1000));
  }
}

/** What the bank proposes. A type that the app has never heard of gives way to the SMS. */
function firstMethod({ type, allowedTypes = [] }: MfaEx): string {
  // A known type is taken without a look at `allowedTypes`. For an unknown or missing one the SMS
  // is chosen only if it is allowed; otherwise, even with an empty list, it is "TOKEN".
  if (type && type in OtpRequestEnums.Type) return type;
  return allowedTypes.includes('OTP') ? 'OTP' : 'TOKEN';
}
