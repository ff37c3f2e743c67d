import { ErrorHandler, inject, Injectable, signal } from '@angular/core';
import { catchError, map, type Observable, of, tap, throwError } from 'rxjs';

import { OaoTundraStepRest } from '#api/records/public/account-opening';
import type { Response } from '#core/http/response';
import { askInto, loadInto } from '#core/records/load-into';
import { Loader } from '#core/records/loader';
import { FacadeStore } from '#core/records/response-store';
import { OnlineAccountOpeningPrivateApi } from '#features/merged-bank/api/online-account-opening-private.api';
import { OpenAccountV2PrivateApi } from '#features/merged-bank/api/open-account-v2-private.api';
import type { AppLinkData, AppLinkPayload } from '#shared/links/app-link';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { CustomerFacade } from '#shared/session/customer-facade';

import { DashboardTab, type TundraStepFlag } from './dashboard.types';
import { productTabs, tabOfLanding } from './tabs/tabs';

class DashboardFacadeState {
  readonly tab = signal(DashboardTab.ACCOUNTS);
  readonly productTab = signal(DashboardTab.FINANCE);
  /** The item of the footer that was chosen last, and the one before. */
  foot: string = MenuOptionIds.Dashboard.Footer.Accounts;
  lastFoot?: string;
  readonly isSearchOn = signal(false);
  isMoving = false;
  readonly communicationPayload = new FacadeStore<AppLinkPayload>();
  readonly appLinkData = new FacadeStore<AppLinkData>();
  readonly oaoTundraStepRestResponse = new FacadeStore<OaoTundraStepRest>();
  readonly checkPepStatus = new FacadeStore<string>();
  readonly loader = new Loader();
}

/** What the dashboard remembers while other pages are open, and how far a customer of the merged bank has come. */
@Injectable({ providedIn: 'root' })
export class DashboardFacade extends CustomerFacade<DashboardFacadeState> {
  private readonly errorHandler = inject(ErrorHandler);
  private readonly onlineAccountOpeningApi = inject(OnlineAccountOpeningPrivateApi);
  private readonly openAccountApi = inject(OpenAccountV2PrivateApi);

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

  /** Whether the customer was seen bringing things over from the merged bank. */
  get isMoving(): boolean {
    return this.state.isMoving;
  }
  set isMoving(isMoving: boolean) {
    this.state.isMoving = isMoving;
  }

  /** A link that waits for the dashboard. */
  get communicationPayload() {
    return this.state.communicationPayload.toSecureResponse();
  }
  /** Where a tab still has to go to. */
  get appLinkData() {
    return this.state.appLinkData.toSecureResponse();
  }
  get oaoTundraStepRestResponse() {
    return this.state.oaoTundraStepRestResponse.toSecureResponse();
  }
  get checkPepStatusResponse() {
    return this.state.checkPepStatus.toSecureResponse();
  }
  get loader$(): Observable<boolean> {
    return this.state.loader.isLoading$;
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

  /** Asks how far the customer has come with bringing everything over from the merged bank. */
  getCheckTundraStep(): void {
    const { oaoTundraStepRestResponse, loader } = this.state;
    loadInto(oaoTundraStepRestResponse, this.onlineAccountOpeningApi.getCheckTundraStep(), loader);
  }

  /** Marks a stage as done. Callers load the record anew themselves. */
  postSaveTundraStep(flag: TundraStepFlag): Observable<Response> {
    const body = new OaoTundraStepRest({ [flag]: true });
    const answer$ = this.onlineAccountOpeningApi.postSaveTundraStep({ body });
    return askInto(new FacadeStore<Response>(), answer$, this.state.loader).pipe(
      tap({ error: (failure) => this.errorHandler.handleError(failure) }),
    );
  }

  /** Asks whether a review of the customer as a politically exposed person is pending. */
  getCheckPepStatus(): void {
    const { checkPepStatus, loader } = this.state;
    const answer$ = this.openAccountApi.getCheckPepStatus().pipe(catchError(plainAnswer), map(textOf));
    loadInto(checkPepStatus, answer$, loader);
  }
}

const textOf = (answer: unknown) => (answer as { text?: string } | null)?.text ?? '';

/** The bank may answer in plain text, which counts as a failure of status 200. */
function plainAnswer(failure: Response): Observable<unknown> {
  return failure.status === 200 ? of(failure) : throwError(() => failure);
}
