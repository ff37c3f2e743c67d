import {
  ChangeDetectionStrategy,
  Component,
  computed,
  DestroyRef,
  inject,
  Injector,
  input,
  outputBinding,
  ViewContainerRef,
} from '@angular/core';
import { outputFromObservable } from '@angular/core/rxjs-interop';
import { TranslateService } from '@ngx-translate/core';
import { concatMap, defaultIfEmpty, delay, EMPTY, from, type Observable, switchMap, takeUntil, tap, timer } from 'rxjs';

import type { ValidateLoginResponse } from '#api/records/public/login';
import { ActiveFlow } from '#core/flows/active-flow';
import { AFTER_FIRST_PAGE } from '#core/flows/after-first-page';
import { FlowManager } from '#core/flows/flow-manager';
import { whenIdle } from '#core/flows/when-idle';
import { privateDashboard } from '#features/dashboard/dashboard.flow-names';
import { endsSession } from '#shared/page/failures';
import { LoginFacade } from '#shared/session/login.facade';

import type { LoginKind } from './after-login';
import { loginAction } from './login-action';
import type { LoginOverlaysComponent } from './login-overlays.component';

/** It brings parts of the private area along, which nobody needs before. */
const loadAfterLogin = () => import('./after-login');

/** So long the next page may take to load before the login can be tried again. */
const NEXT_PAGE_MS = 5000;

/**
 * Takes over from the right password: asks for the code, finds the way into the bank and tells the flow. Every login
 * page holds one and hands it the bank's answer. The page is busy meanwhile.
 */
@Component({
  selector: 'app-login-continuation',
  changeDetection: ChangeDetectionStrategy.OnPush,
  template: '',
})
export class LoginContinuationComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly destroyRef = inject(DestroyRef);
  private readonly flowManager = inject(FlowManager);
  private readonly injector = inject(Injector);
  private readonly place = inject(ViewContainerRef);
  private readonly translate = inject(TranslateService);
  protected readonly loginFacade = inject(LoginFacade);

  readonly kind = input.required<LoginKind>();
  /** The login came to nothing after the right password, which the page must not keep. */
  readonly ended = outputFromObservable(this.loginFacade.onLogout);

  private overlays?: LoginOverlaysComponent;
  /** For a customer who was faster than the sheet's code. */
  private readonly awaitSheet = loginAction(
    () => from(this.loadOverlays()).pipe(tap({ error: () => this.loginFacade.breakOffLogin() })),
    { next: () => this.askForCode() },
  );
  protected readonly complete = loginAction(() => this.findWay());
  /** The code sheet or the next page is on its way. */
  readonly isRunning = computed(() => this.awaitSheet.isRunning() || this.complete.isRunning());

  constructor() {
    void this.loginFacade.endLeftSession();
    // Whoever leaves the page without giving the code has not logged in.
    this.destroyRef.onDestroy(() => {
      if (this.loginFacade.state === 'codeOpen') this.loginFacade.breakOffLogin();
    });
    // What is missing then is fetched again when it is needed, and the failure told.
    inject(AFTER_FIRST_PAGE)
      .then(() => this.loadOverlays())
      .then(whenIdle)
      .then(loadAfterLogin)
      .catch(() => undefined);
  }

  goOn(answer: ValidateLoginResponse): void {
    if (Object.values(answer.json()).every((value) => value === null)) {
      void this.tellUnexpected();
      throw new Error('No user data in token response');
    }
    void this.flowManager.preloadFlows([privateDashboard.flowName]);
    if (answer.skipMFA) this.complete.run();
    else if (this.overlays) this.askForCode();
    else this.awaitSheet.run();
  }

  private askForCode(): void {
    if (this.loginFacade.state === 'codeOpen') this.overlays?.sheet().openOtp();
  }

  private async loadOverlays(): Promise<void> {
    const { LoginOverlaysComponent } = await import('./login-overlays.component');
    if (this.overlays || this.destroyRef.destroyed) return;
    const bindings = [
      outputBinding('confirmed', () => this.complete.run()),
      outputBinding('cancelled', () => this.loginFacade.breakOffLogin()),
    ];
    const overlays = this.place.createComponent(LoginOverlaysComponent, { bindings });
    overlays.changeDetectorRef.detectChanges(); // the sheet may be asked for at once
    this.overlays = overlays.instance;
  }

  /** Not sent as the action's own event: after a login that came to nothing the next one must find its way anew. */
  private findWay(): Observable<unknown> {
    return from(loadAfterLogin()).pipe(
      switchMap(({ AfterLogin }) => this.injector.get(AfterLogin).findWay(this.kind())),
      // A session that ends on the way brings nothing more. Whoever ends it on purpose has said by then where to go.
      takeUntil(this.loginFacade.onLogout.pipe(delay(0))),
      defaultIfEmpty(undefined),
      // Something of the private area could not be asked for: the next try begins with the password. A session that the
      // bank has ended is the error handler's.
      tap({ error: (failure) => endsSession(failure) || this.loginFacade.breakOffLogin() }),
      concatMap((name) => {
        if (name) this.activeFlow.sendEvent({ name });
        else this.loginFacade.breakOffLogin();
        // A session that ends meanwhile brings no page.
        return name ? timer(NEXT_PAGE_MS).pipe(takeUntil(this.loginFacade.onLogout)) : EMPTY;
      }),
    );
  }

  private async tellUnexpected(): Promise<void> {
    this.loginFacade.breakOffLogin();
    const { NotificationService } = await import('#core/ui/notification.service');
    this.injector.get(NotificationService).danger({
      title: this.translate.instant('common.error_message.unexpected'),
      description: this.translate.instant('common.error_message.try_again'),
    });
  }
}
