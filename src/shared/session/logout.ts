import { inject, Injectable } from '@angular/core';

import { Transition } from '#core/flows/flow-events';
import { FlowManager } from '#core/flows/flow-manager';

import { LoginFacade } from './login.facade';

/** The way out of the private area, for every button that logs out. */
@Injectable({ providedIn: 'root' })
export class Logout {
  private readonly flowManager = inject(FlowManager);
  private readonly loginFacade = inject(LoginFacade);

  /** Ends the session and shows the login page, also when the bank cannot be reached. */
  async logOut(): Promise<void> {
    await this.loginFacade.doLogout();
    await this.returnToLogin();
  }

  /** Drops every page of the customer. */
  returnToLogin(): Promise<void> {
    return this.flowManager.resetFlowStack({ forceTransition: Transition.TopToBottom });
  }
}
