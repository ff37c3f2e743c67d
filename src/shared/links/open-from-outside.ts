import { inject, Injectable, Injector } from '@angular/core';

import { FlowManager } from '#core/flows/flow-manager';
import { privateDashboard } from '#features/dashboard/dashboard.flow-names';
import type { AppLinkPayload } from './app-link';
import { LoginFacade } from '../session/login.facade';

/** What links, notices and voice shortcuts may open. */
@Injectable({ providedIn: 'root' })
export class OpenFromOutside {
  private readonly flowManager = inject(FlowManager);
  private readonly injector = inject(Injector);
  private readonly loginFacade = inject(LoginFacade);

  /** Only the private area opens from outside: it is behind the login. */
  isAllowed(flowName: string): boolean {
    return !!this.flowManager.flowMap.get(flowName)?.module.startsWith('private');
  }

  /**
   * Whether the customer has got as far as the dashboard. New terms may still stand between it and the login, and a
   * flow must not lie directly above the login page.
   */
  get isHome(): boolean {
    const isThere = this.flowManager.flowStack.some(({ name }) => name === privateDashboard.flowName);
    return isThere && !!this.loginFacade.logged.value;
  }

  /** Whether the flow may open now; else it is kept for the login. */
  mayOpen(payload: AppLinkPayload): boolean {
    if (!this.isAllowed(payload.appLink)) return false;
    if (this.isHome) return true;
    this.loginFacade.communicationPayload = payload;
    return false;
  }

  async open(payload: AppLinkPayload): Promise<void> {
    if (!this.mayOpen(payload)) return;
    if (this.flowManager.getCurrentFlow()?.name !== payload.appLink) {
      await this.flowManager.startFlow(payload.appLink, { ...payload.appLinkData });
      return;
    }
    const { tellDashboard } = await import('#app/private/links/tell-dashboard');
    tellDashboard(this.injector, payload);
  }
}
