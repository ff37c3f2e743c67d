import { inject, Injectable } from '@angular/core';

import { Transition } from '#core/flows/flow-events';
import { FlowManager } from '#core/flows/flow-manager';
import { BusyIndicatorService } from '#core/ui/busy-indicator.service';
import { LoginFacade } from '#features/public/auth/login.facade';

/** The way out of the private area, for every button that logs out. */
@Injectable({ providedIn: 'root' })
export class Logout {
  private readonly busyIndicator = inject(BusyIndicatorService);
  private readonly flowManager = inject(FlowManager);
  private readonly loginFacade = inject(LoginFacade);

  /** Ends the session and shows the login page, also when the bank cannot be reached. The app is covered meanwhile. */
  async logOut(): Promise<void> {
    this.busyIndicator.addBusyIndicator(this);
    try {
      await this.loginFacade.doLogout();
      await this.returnToLogin();
    } finally {
      this.busyIndicator.removeBusyIndicator(this);
    }
  }

  /** Drops every page of the customer. */
  returnToLogin(): Promise<void> {
    return this.flowManager.resetFlowStack({ forceTransition: Transition.TopToBottom });
  }
}
