import { inject, Injectable, signal } from '@angular/core';
import type { Observable } from 'rxjs';

import type { Response } from '#core/http/response';
import { FacadeStore } from '#core/records/response-store';
import { MergedBankProgressFacade, type TundraStepFlag } from '#features/merged-bank/merged-bank-progress.facade';
import type { AppLinkData, AppLinkPayload } from '#shared/links/app-link';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { CustomerFacade } from '#shared/session/customer-facade';

import { DashboardTab } from './dashboard.types';
import { productTabs, tabOfLanding } from './tabs/tabs';

class DashboardFacadeState {
  readonly tab = signal(DashboardTab.ACCOUNTS);
  readonly productTab = signal(DashboardTab.FINANCE);
  /** The item of the footer that was chosen last, and the one before. */
  foot: string = MenuOptionIds.Dashboard.Footer.Accounts;
  lastFoot?: string;
  readonly isSearchOn = signal(false);
  readonly communicationPayload = new FacadeStore<AppLinkPayload>();
  readonly appLinkData = new FacadeStore<AppLinkData>();
}

/** What the dashboard remembers while other pages are open. */
@Injectable({ providedIn: 'root' })
export class DashboardFacade extends CustomerFacade<DashboardFacadeState> {
  private readonly mergedBank = inject(MergedBankProgressFacade);

  constructor() {
    super(() => new DashboardFacadeState());
  }

  get tab(): DashboardTab {
    return this.state.tab();
  }
  set tab(tab: DashboardTab) {
    if (tab !== this.tab) this.state.appLinkData.clear(); // it was meant for the tab that the customer leaves
    this.state.tab.set(tab);
    this.isSearchOn = false;
    if (productTabs.includes(tab)) this.state.productTab.set(tab);
  }
  /** The tab under "Products" that was open last. */
  get productTab(): DashboardTab {
    return this.state.productTab();
  }
  get foot(): string {
    return this.state.foot;
  }
  set foot(foot: string) {
    this.state.foot = foot;
  }
  get lastFoot(): string | undefined {
    return this.state.lastFoot;
  }
  set lastFoot(foot: string | undefined) {
    this.state.lastFoot = foot;
  }
  get isSearchOn(): boolean {
    return this.state.isSearchOn();
  }
  set isSearchOn(isSearchOn: boolean) {
    this.state.isSearchOn.set(isSearchOn);
  }

  /** A link that waits for the dashboard. */
  get communicationPayload() {
    return this.state.communicationPayload.toSecureResponse();
  }
  /** Where a tab still has to go to. */
  get appLinkData() {
    return this.state.appLinkData.toSecureResponse();
  }

  setCommunicationPayload(payload: AppLinkPayload): void {
    this.state.communicationPayload.set(payload);
  }
  setAppLinkData(data: AppLinkData): void {
    this.state.appLinkData.set(data);
  }

  /** Opens the tab that a link names, else the accounts, and keeps the link for that tab. */
  land(link: AppLinkData): void {
    this.tab = tabOfLanding(link.step) ?? DashboardTab.ACCOUNTS;
    if (link.step) this.setAppLinkData(link);
  }

  // How far a customer of the merged bank has come is known there.
  get oaoTundraStepRestResponse() {
    return this.mergedBank.oaoTundraStepRestResponse;
  }
  get checkPepStatusResponse() {
    return this.mergedBank.checkPepStatusResponse;
  }
  get loader$(): Observable<boolean> {
    return this.mergedBank.loader$;
  }
  getCheckTundraStep(): void {
    this.mergedBank.getCheckTundraStep();
  }
  postSaveTundraStep(flag: TundraStepFlag): Observable<Response> {
    return this.mergedBank.postSaveTundraStep(flag);
  }
  getCheckPepStatus(): void {
    this.mergedBank.getCheckPepStatus();
  }
}
