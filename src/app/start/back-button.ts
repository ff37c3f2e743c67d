import { Location } from '@angular/common';
import { DOCUMENT, inject, Injectable } from '@angular/core';
import { type CanActivateFn, NavigationCancel, NavigationSkipped, NavigationStart, Router } from '@angular/router';

import { FlowEvents } from '#core/flows/flow-events';
import { FlowManager } from '#core/flows/flow-manager';
import { publicAuth } from '#features/public/auth/auth.flow-names';
import { QuiBackPressService } from '#kit/services/back-press.service';
import { findMember } from '#native/base/global-tree';
import { Window } from '#native/base/window';
import { AppDeviceService } from '#native/device/app-device.service';
import { backButtonEvent, bridgeName, type NativeBridge } from '#native/native-host';
import { LoginFacade } from '#shared/session/login.facade';

/** Keeps the page when the browser's own history moves: only flows change pages. */
export const stayOnHistoryMove: CanActivateFn = () => inject(Router).currentNavigation()?.trigger !== 'popstate';

/** Turns the back button of the phone, or that of the browser, into the event "back" of the current flow. */
@Injectable({ providedIn: 'root' })
export class BackButton {
  private readonly backPress = inject(QuiBackPressService);
  private readonly device = inject(AppDeviceService);
  private readonly document = inject(DOCUMENT);
  private readonly flowManager = inject(FlowManager);
  private readonly location = inject(Location);
  private readonly loginFacade = inject(LoginFacade);
  private readonly router = inject(Router);
  private readonly window = inject(Window);

  register(): void {
    if (this.device.isNative) this.registerNativeBackButton();
    else this.registerWebBackButton();
  }

  private registerNativeBackButton(): void {
    this.document.addEventListener(backButtonEvent, (event) => {
      event.preventDefault();
      if (this.backPress.isHandled()) return;
      const flow = this.flowManager.getCurrentFlow();
      const { login, returnLogin } = publicAuth.steps;
      const isLogin = flow?.name === publicAuth.flowName && (flow.step === login || flow.step === returnLogin);
      // While a code is asked for, back asks whether to give up.
      if (isLogin && !this.loginFacade.requiredMFA) {
        (findMember(this.window, bridgeName) as NativeBridge).exitApp();
      }
      this.goBack();
    });
  }

  private registerWebBackButton(): void {
    let move: number | undefined;
    this.router.events.subscribe((event) => {
      if (event instanceof NavigationStart && event.navigationTrigger === 'popstate') {
        move = event.id;
        this.location.go(this.router.url);
      }
      // The flow's own page change must not start before the router has given up the browser's.
      const isOver = event instanceof NavigationCancel || event instanceof NavigationSkipped;
      if (isOver && event.id === move && !this.backPress.isHandled()) this.goBack();
    });
  }

  /** The dashboard is home: there is nothing behind it but the login. */
  private goBack(): void {
    const flow = this.flowManager.getCurrentFlow();
    if (flow && flow.name !== 'dashboard') this.flowManager.sendEvent({ name: FlowEvents.Back });
  }
}
