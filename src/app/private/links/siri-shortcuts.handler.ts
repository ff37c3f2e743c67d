/*
 * Acts on a voice shortcut in two stages. activateSiriShortcut holds it in waiting, the one
 * subscription kept here, until the link pause is over and the app is at home. perform then asks
 * whether its flow is allowed and chooses by identifier what to do. The helpers close flows, start
 * one or select an account, and perform awaits them in turn because each step builds on the one
 * before.
 */
import { inject, Injectable } from '@angular/core';
import { NavigationEnd, Router } from '@angular/router';
import { filter, firstValueFrom, merge, NEVER, Subscription, switchMap, take, takeUntil } from 'rxjs';

import { Transition } from '#core/flows/flow-events';
import { FlowManager } from '#core/flows/flow-manager';
import { privateAccounts } from '#features/accounts/accounts.flow-names';
import { DashboardFacade } from '#features/dashboard/dashboard.facade';
import { privateDashboard } from '#features/dashboard/dashboard.flow-names';
import type { VoiceShortcut } from '#native/native-host';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { LinkPause } from '#shared/links/link-pause';
import { OpenFromOutside } from '#shared/links/open-from-outside';
import { LoginFacade } from '#shared/session/login.facade';
import { SessionEnd } from '#shared/session/session-end';

/** Does what the customer asked for by voice, as soon as the dashboard is there. */
@Injectable({ providedIn: 'root' })
export class SiriShortcutsHandler {
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly flowManager = inject(FlowManager);
  private readonly dashboardFacade = inject(DashboardFacade);
  private readonly loginFacade = inject(LoginFacade);
  private readonly outside = inject(OpenFromOutside);
  private readonly pause = inject(LinkPause);
  private readonly router = inject(Router);
  private readonly sessionEnd = inject(SessionEnd);
  private waiting = Subscription.EMPTY;

  /** Of several shortcuts that wait for the login only the newest counts. */
  activateSiriShortcut(activation?: { shortcutInfo?: VoiceShortcut }): void {
    const shortcut = activation?.shortcutInfo;
    if (!shortcut) return;
    // A call without a shortcut has returned above, so it leaves an earlier one waiting.
    this.waiting.unsubscribe();
    const pageShown$ = this.router.events.pipe(filter((event) => event instanceof NavigationEnd));
    // Both sources only prompt another look, and a newer signal makes switchMap drop the earlier
    // wait for the pause. The login state for takeUntil is read once, here: a shortcut given while
    // logged in ends with that session, one given before the login keeps waiting.
    this.waiting = merge(this.loginFacade.logged.value$, pageShown$)
      .pipe(
        switchMap(() => this.pause.over$),
        filter(() => this.outside.isHome),
        take(1),
        // What one customer asked for is not done for the next.
        takeUntil(this.loginFacade.logged.value ? this.sessionEnd.ended$ : NEVER),
      )
      .subscribe(() => void this.perform(shortcut));
  }

  private async perform({ persistentIdentifier, userInfo: { type, data } }: VoiceShortcut): Promise<void> {
    // Only now: before the login the private flows are not registered yet.
    if (!this.outside.isAllowed(type)) return;
    const appLinkData = { step: data?.step };
    // An identifier that is not listed here does nothing.
    switch (persistentIdentifier) {
      case 'account_summary':
        await this.returnTo(type);
        return this.dashboardFacade.setCommunicationPayload({ appLink: type, appLinkData });
      case 'credit_cards':
      case 'transfers':
      case 'sadad_payments':
        return this.replaceBy(type, appLinkData);
      case 'account_details':
        // The account is selected before its flow starts, and the event goes last, once startFlow
        // has resolved.
        await this.selectPrimaryAccount();
        await this.replaceBy(type, {}, Transition.Forward);
        return this.flowManager.sendEvent({ name: privateAccounts.steps.details });
    }
  }

  /** Closes what lies above the flow, and never the dashboard itself: the login page is behind it. */
  private async returnTo(flowName: string): Promise<void> {
    const goals = [flowName, privateDashboard.flowName];
    // The current flow is read anew after each finish: with one flow above the dashboard, that
    // flow is finished, the dashboard is found and the loop ends. A finish that is refused ends it
    // too, or the same flow would come up again.
    for (let flow = this.flowManager.getCurrentFlow(); flow && !goals.includes(flow.name);) {
      console.log(flow.name);
      if (!(await this.flowManager.finishFlow(flow))) return;
      flow = this.flowManager.getCurrentFlow();
    }
  }

  private async replaceBy(flowName: string, data: object, transition?: Transition): Promise<void> {
    const current = this.flowManager.getCurrentFlow()?.name;
    // A flow that is already current is not started again, and data is not handed to it.
    if (current === flowName) return;
    // False only on the dashboard; without a current flow it is true.
    const finish = current !== privateDashboard.flowName;
    await this.flowManager.startFlow(flowName, data, { finish, extras: { transition } });
  }

  private async selectPrimaryAccount(): Promise<void> {
    const accounts = await firstValueFrom(this.accountsFacade.getAccounts());
    const primary = accounts.find((account) => account.primary);
    // Without a primary account the earlier selection stays.
    if (primary) this.accountsFacade.selectedAccount = primary;
  }
}
