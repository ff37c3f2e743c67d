import { inject, Injectable } from '@angular/core';
import { Subject, Subscription } from 'rxjs';

import { FlowBase } from '#core/flows/flow-base';
import { type FlowData } from '#core/flows/flow-events';
import { FlowManager, type StartFlowOptions } from '#core/flows/flow-manager';

import { LoginFacade } from '../session/login.facade';
import { resetOnLogout } from '../session/session-end';
import { type AppLinkPayload, HOME_FLOW } from './app-link';
import { LinkPause } from './link-pause';

/** A flow that follows some links also while it is open. */
export interface TakesLinks {
  /** The step that this link leads to, if any. */
  stepForLink(data: FlowData): string | undefined;
}
/** A flow that, while its page is in sight, gives way to itself for some links. */
export interface StartsAnew {
  startsAnewFor(data: FlowData): boolean;
}

/** What links, notices and voice shortcuts may open. */
@Injectable({ providedIn: 'root' })
export class OpenFromOutside {
  private readonly flowManager = inject(FlowManager);
  private readonly loginFacade = inject(LoginFacade);
  private readonly pause = inject(LinkPause);
  private readonly landings = new Subject<AppLinkPayload>();
  private held = Subscription.EMPTY;
  /** The newest link that came in the session, before the dashboard was there. */
  private early?: AppLinkPayload;

  /** Links to the dashboard while it is in sight: it chooses the tab itself. */
  readonly landings$ = this.landings.asObservable();

  constructor() {
    resetOnLogout(() => this.forgetLinks());
  }

  /** Only the private area opens from outside. Its flows are known once the dashboard has loaded. */
  isAllowed(flowName: string): boolean {
    const flow = this.flowManager.flowMap.get(flowName);
    return !!flow?.module.startsWith('private') && !flow.closedToLinks;
  }

  /**
   * Whether the customer has got as far as the dashboard. New terms may still stand between it and the login, and a
   * flow must not lie directly above the login page.
   */
  get isHome(): boolean {
    return this.isOpen(HOME_FLOW) && !!this.loginFacade.logged.value;
  }

  /** Whether the flow may start now. Before the login the link is kept, and judged by `openWaiting`. */
  mayOpen(payload: AppLinkPayload): boolean {
    if (this.holdBack(payload)) return false;
    if (this.isHome) return this.isAllowed(payload.appLink) && !this.isOpen(payload.appLink);
    this.loginFacade.communicationPayload = payload;
    if (this.loginFacade.logged.value) this.early = payload;
    return false;
  }

  async open(payload: AppLinkPayload, options?: StartFlowOptions): Promise<void> {
    if (this.holdBack(payload, options)) return;
    if (this.mayOpen(payload)) {
      const mayOpen = () => !this.pause.isOn;
      const isOpen = await this.flowManager.startFlow(
        payload.appLink,
        { ...payload.appLinkData },
        { ...options, mayOpen },
      );
      if (!isOpen) this.holdBack(payload, options); // the customer has begun something meanwhile
    } else if (payload.appLink === HOME_FLOW && this.flowManager.getCurrentFlow()?.name === HOME_FLOW) {
      this.landings.next(payload);
    } else if (this.isHome) {
      await ((await this.startAnew(payload, options)) || this.returnTo(payload));
    }
  }

  /** Opens the link that waited for the login, once. */
  async openWaiting(options?: StartFlowOptions): Promise<void> {
    const link = this.loginFacade.communicationPayload;
    this.loginFacade.communicationPayload = null;
    // The dashboard has been started with the data of its own link.
    if (link && link.appLink !== HOME_FLOW) await this.open(link, options);
  }

  /** Nothing opens over what is being done. The newest link is opened once the result has been shown. */
  private holdBack(payload: AppLinkPayload, options?: StartFlowOptions): boolean {
    if (!this.isHome || !this.pause.isOn) return false;
    this.held.unsubscribe();
    this.held = this.pause.over$.subscribe(() => void this.open(payload, options));
    return true;
  }

  /** What one customer followed opens for no other. A link that came before the login is for whoever logs in. */
  private forgetLinks(): void {
    this.held.unsubscribe();
    if (this.loginFacade.communicationPayload === this.early) this.loginFacade.communicationPayload = null;
    this.early = undefined;
  }

  /** Only the flow in sight starts anew: what the customer does above it is not lost for a link. */
  async startAnew({ appLink, appLinkData }: AppLinkPayload, options?: StartFlowOptions): Promise<boolean> {
    const flow: (FlowBase & Partial<StartsAnew>) | undefined = this.flowManager.getCurrentFlow();
    const data = { ...appLinkData };
    if (this.pause.isOn || flow?.name !== appLink || !flow.startsAnewFor?.(data)) return false;
    // While its page is still on its way, the one below is in sight and none is reached.
    await this.flowManager.finishFlow(flow);
    if (this.isHome && !this.isOpen(appLink)) await this.flowManager.startFlow(appLink, data, options);
    return true;
  }

  /** A flow that is open already may take the link all the same. Those above it end then. */
  private async returnTo({ appLink, appLinkData }: AppLinkPayload): Promise<void> {
    const open = this.flowManager.flowStack.map(({ instance }): FlowBase & Partial<TakesLinks> => instance);
    const flow = open.find(({ name }) => name === appLink);
    const step = flow?.stepForLink?.({ ...appLinkData });
    if (!flow || !step) return;
    for (const above of open.slice(open.indexOf(flow) + 1).reverse()) {
      if (!(await this.flowManager.finishFlow(above))) return;
    }
    await flow.startStep(step);
  }

  private isOpen(flowName: string): boolean {
    return this.flowManager.flowStack.some(({ name }) => name === flowName);
  }
}
