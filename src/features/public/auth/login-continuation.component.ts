import {
  ChangeDetectionStrategy,
  Component,
  DestroyRef,
  ErrorHandler,
  inject,
  Injector,
  input,
  viewChild,
} from '@angular/core';
import { outputFromObservable, takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslateService } from '@ngx-translate/core';
import { defaultIfEmpty, delay, from, switchMap, takeUntil, timer } from 'rxjs';

import type { ValidateLoginResponse } from '#api/records/public/login';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowManager } from '#core/flows/flow-manager';
import { BusyIndicatorService } from '#core/ui/busy-indicator.service';
import { NotificationService } from '#core/ui/notification.service';
import { privateDashboard } from '#features/dashboard/dashboard.flow-names';
import { LoginFacade } from '#shared/session/login.facade';

import type { LoginKind } from './after-login';
import { OtpSheetComponent } from './otp/otp-sheet.component';

const BUSY = 'afterLogin';
/** So long the next page may take to load before the login can be tried again. */
const NEXT_PAGE_MS = 5000;

/**
 * Takes over from the right password: asks for the code, finds the way into the bank and tells the flow. Every login
 * page holds one and hands it the bank's answer. The page is busy meanwhile.
 */
@Component({
  selector: 'app-login-continuation',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [OtpSheetComponent],
  template: `<app-otp-sheet mode="login" (doMfa)="complete()" (cancelOTP)="loginFacade.clearLoginData()" />`,
})
export class LoginContinuationComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly busyIndicator = inject(BusyIndicatorService);
  private readonly destroyRef = inject(DestroyRef);
  private readonly errorHandler = inject(ErrorHandler);
  private readonly flowManager = inject(FlowManager);
  private readonly injector = inject(Injector);
  private readonly notifications = inject(NotificationService);
  private readonly translate = inject(TranslateService);
  protected readonly loginFacade = inject(LoginFacade);

  readonly kind = input.required<LoginKind>();
  /** The login came to nothing after the right password, which the page must not keep. */
  readonly ended = outputFromObservable(this.loginFacade.onLogout);

  private readonly sheet = viewChild.required(OtpSheetComponent);

  constructor() {
    void this.loginFacade.endLeftSession();
    // Whoever leaves the page without giving the code has not logged in.
    this.destroyRef.onDestroy(() => {
      if (this.loginFacade.state === 'codeOpen') this.loginFacade.clearLoginData();
    });
  }

  goOn(answer: ValidateLoginResponse): void {
    if (Object.values(answer.json()).every((value) => value === null)) {
      this.tellUnexpected();
      throw new Error('No user data in token response');
    }
    void this.flowManager.preloadFlows([privateDashboard.flowName]);
    if (answer.skipMFA) this.complete();
    else this.sheet().openOtp();
  }

  protected complete(): void {
    this.busyIndicator.addBusyIndicator(BUSY);
    from(import('./after-login')) // it brings parts of the private area along, which nobody needs before
      .pipe(
        switchMap(({ AfterLogin }) => this.injector.get(AfterLogin).findWay(this.kind())),
        // A session that ends on the way brings nothing more. Whoever ends it on purpose has said by then where to go.
        takeUntil(this.loginFacade.onLogout.pipe(delay(0))),
        defaultIfEmpty(undefined),
        takeUntilDestroyed(this.destroyRef),
      )
      .subscribe({
        next: (event) => (event ? this.leave(event) : this.giveUp()),
        error: (failure) => {
          this.giveUp();
          this.errorHandler.handleError(failure);
        },
      });
  }

  private leave(event: string): void {
    this.activeFlow.sendEvent({ name: event });
    timer(NEXT_PAGE_MS)
      .pipe(takeUntilDestroyed(this.destroyRef))
      .subscribe(() => this.busyIndicator.removeBusyIndicator(BUSY));
  }

  /** Something of the private area could not be asked for: the next try begins with the password. */
  private giveUp(): void {
    this.busyIndicator.removeBusyIndicator(BUSY);
    this.loginFacade.clearLoginData();
  }

  private tellUnexpected(): void {
    this.loginFacade.clearLoginData();
    this.notifications.danger({
      title: this.translate.instant('common.error_message.unexpected'),
      description: this.translate.instant('common.error_message.try_again'),
    });
  }
}
