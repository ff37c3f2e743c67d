import { ChangeDetectionStrategy, Component, DestroyRef, inject, Injector, input, viewChild } from '@angular/core';
import { outputFromObservable } from '@angular/core/rxjs-interop';
import { TranslateService } from '@ngx-translate/core';
import { concatMap, defaultIfEmpty, delay, EMPTY, from, type Observable, switchMap, takeUntil, tap, timer } from 'rxjs';

import type { ValidateLoginResponse } from '#api/records/public/login';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowManager } from '#core/flows/flow-manager';
import { NotificationService } from '#core/ui/notification.service';
import { privateDashboard } from '#features/dashboard/dashboard.flow-names';
import { pageAction } from '#shared/page/page-action';
import { LoginFacade } from '#shared/session/login.facade';

import type { LoginKind } from './after-login';
import { OtpSheetComponent } from './otp/otp-sheet.component';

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
  template: `<app-otp-sheet mode="login" (doMfa)="complete.run()" (cancelOTP)="loginFacade.clearLoginData()" />`,
})
export class LoginContinuationComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly destroyRef = inject(DestroyRef);
  private readonly flowManager = inject(FlowManager);
  private readonly injector = inject(Injector);
  private readonly notifications = inject(NotificationService);
  private readonly translate = inject(TranslateService);
  protected readonly loginFacade = inject(LoginFacade);

  readonly kind = input.required<LoginKind>();
  /** The login came to nothing after the right password, which the page must not keep. */
  readonly ended = outputFromObservable(this.loginFacade.onLogout);

  private readonly sheet = viewChild.required(OtpSheetComponent);
  protected readonly complete = pageAction(() => this.findWay());
  /** The code was right and the next page is on its way. */
  readonly isRunning = this.complete.isRunning;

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
    if (answer.skipMFA) this.complete.run();
    else this.sheet().openOtp();
  }

  /** Not sent as the action's own event: after a login that came to nothing the next one must find its way anew. */
  private findWay(): Observable<unknown> {
    // It brings parts of the private area along, which nobody needs before.
    return from(import('./after-login')).pipe(
      switchMap(({ AfterLogin }) => this.injector.get(AfterLogin).findWay(this.kind())),
      // A session that ends on the way brings nothing more. Whoever ends it on purpose has said by then where to go.
      takeUntil(this.loginFacade.onLogout.pipe(delay(0))),
      defaultIfEmpty(undefined),
      // Something of the private area could not be asked for: the next try begins with the password.
      tap({ error: () => this.loginFacade.clearLoginData() }),
      concatMap((name) => {
        if (name) this.activeFlow.sendEvent({ name });
        else this.loginFacade.clearLoginData();
        return name ? timer(NEXT_PAGE_MS) : EMPTY;
      }),
    );
  }

  private tellUnexpected(): void {
    this.loginFacade.clearLoginData();
    this.notifications.danger({
      title: this.translate.instant('common.error_message.unexpected'),
      description: this.translate.instant('common.error_message.try_again'),
    });
  }
}
