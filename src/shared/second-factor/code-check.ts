import { DestroyRef, inject, Injectable, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslateService } from '@ngx-translate/core';
import { finalize, type Observable, Subscription, timer } from 'rxjs';

import { BusyIndicatorService } from '#core/ui/busy-indicator.service';
import { NotificationService } from '#core/ui/notification.service';
import { AppDeviceService } from '#native/device/app-device.service';

import type { CodeMark } from './code-entry.component';
import { MfaFormModel } from './mfa-form.model';
import { SoftTokenApp } from './soft-token-app';

/** How long the boxes show whether a code was right. */
const MARK_MS = 500;

/**
 * The code that a sheet asks for, from the first digit to the bank's response. The component around `app-code-entry`
 * provides it.
 */
@Injectable()
export class CodeCheck {
  private readonly busyIndicator = inject(BusyIndicatorService);
  private readonly destroyRef = inject(DestroyRef);
  private readonly device = inject(AppDeviceService);
  private readonly notifications = inject(NotificationService);
  private readonly tokenApp = inject(SoftTokenApp);
  private readonly translate = inject(TranslateService);
  private tokenCodes = Subscription.EMPTY;
  /** From a full code until the boxes are empty again: each code is checked once. */
  private isChecking = false;

  readonly form = new MfaFormModel();
  readonly mark = signal<CodeMark>(undefined);
  /** What the bank said about the last code, which was wrong. */
  readonly message = signal('');
  /** Why no code was sent, or why the last one was not checked. */
  readonly problem = signal('');

  /** The digits in the boxes, for one check; nothing while another one runs. */
  take(method: string): string | undefined {
    if (this.isChecking) return undefined;
    this.isChecking = true;
    this.forgetMessages();
    return this.fieldOf(method).value;
  }

  /** Fills in a code that the customer need not type. */
  fillIn(method: string, code: string): void {
    if (!this.isChecking) this.fieldOf(method).value = code;
  }

  showRight(then: () => void): void {
    this.showMark('right', MARK_MS, then);
  }

  showWrong(message: string, milliseconds = MARK_MS): void {
    this.message.set(message);
    this.showMark('wrong', milliseconds, () => this.startAnew());
  }

  /** No code was wrong: it was not sent, or nobody could check it. The text may be the bank's own. */
  showProblem(textOrKey: string): void {
    this.forgetMessages();
    this.problem.set(this.translate.instant(textOrKey));
  }

  forgetMessages(): void {
    this.message.set('');
    this.problem.set('');
  }

  startAnew(): void {
    this.form.clear();
    this.isChecking = false;
  }

  /** Another way to get a code: nothing of the last one counts. */
  changeMethod(method: string): void {
    this.form.clear();
    this.forgetMessages();
    this.tokenCodes.unsubscribe();
    if (method === 'TOKEN') this.askTokenApp();
  }

  whileBusy<T>(work$: Observable<T>): Observable<T> {
    this.busyIndicator.addBusyIndicator(work$);
    return work$.pipe(
      takeUntilDestroyed(this.destroyRef),
      finalize(() => this.busyIndicator.removeBusyIndicator(work$)),
    );
  }

  tell(title: string, description = ''): void {
    this.notifications.danger({ title: this.translate.instant(title), description });
  }

  private askTokenApp(): void {
    const error = (failure: { message?: unknown }) => {
      if (this.device.isNative) this.tell('common.error_message.unexpected', String(failure.message ?? ''));
    };
    this.tokenCodes = this.tokenApp.code$
      .pipe(takeUntilDestroyed(this.destroyRef))
      .subscribe({ next: (code) => this.fillIn('TOKEN', code), error });
    this.tokenApp.launch().subscribe({ error });
  }

  private fieldOf(method: string) {
    return method === 'TOKEN' ? this.form.tokenCode : this.form.otpCode;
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
}
