import { NgTemplateOutlet } from '@angular/common';
import { ChangeDetectionStrategy, Component, computed, inject, signal, viewChild } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';

import { ApplicationFacade } from '#shared/application/application.facade';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { Logout } from '#shared/session/logout';
import { ActiveFlow } from '#core/flows/active-flow';
import { privateIpos } from '#features/investments/ipos.flow-names';
import {
  privateActivateAccount,
  privateTundraActivateAccount,
  privateTundraActivateBeneficiaries,
  privateTundraActivateVirtualCard,
} from '#features/merged-bank/merged-bank.flow-names';
import { LoginFacade } from '#shared/session/login.facade';
import { privateSadadDashboard } from '#features/sadad/sadad.flow-names';
import { privateSettingsDashboard } from '#features/settings/settings.flow-names';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { QuiMobileHeaderModule } from '#kit/shell/mobile-header.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';
import { FooterDashboardComponent } from '#shared/results/footer-dashboard.component';
import { UnavailableInFastLoginComponent } from '#shared/results/unavailable-in-fast-login.component';

import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { AccountsTabViewComponent } from '../../tabs/accounts/accounts-tab-view.component';
import { DashboardFacade } from '../../dashboard.facade';
import { privateDashboard } from '../../dashboard.flow-names';
import {
  cardsTabOptions,
  dashboardTabs,
  paymentsTabOptions,
  plusActions,
  productOptions,
} from '../../dashboard.options';
import type { AppLinkData } from '#shared/links/app-link';
import { DashboardTab } from '../../dashboard.types';
import { MergedBankMove } from '../../merged-bank/merged-bank-move';
import { MoveFinishedComponent } from '../../merged-bank/move-finished.component';
import { TundraCardComponent } from '../../merged-bank/tundra-card.component';
import { TundraDashboardComponent } from '../../merged-bank/tundra-dashboard.component';
import { BetaDisclaimerComponent } from './beta-disclaimer.component';
import { EmptyAccountsComponent } from './empty-accounts.component';
import { friendlyName, greetingKey } from './greeting';
import { PullToRefreshDirective } from './pull-to-refresh.directive';
import { TabMenuComponent } from './tab-menu.component';

const financeLandings: readonly string[] = Object.values(privateDashboard.landings);

const tabTitles: Partial<Record<DashboardTab, string>> & { ACCOUNTS: string } = {
  ACCOUNTS: 'private.dashboard.header_title',
  PAYMENTS: 'private.dashboard.tabs.payments',
  CCARDS: 'private.dashboard.tabs.cards',
};

/** The home of the private area: how much money there is, and the way to everything else. */
@Component({
  selector: 'app-dashboard-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AccountsTabViewComponent,
    BetaDisclaimerComponent,
    EmptyAccountsComponent,
    FooterDashboardComponent,
    MoveFinishedComponent,
    NgTemplateOutlet,
    PullToRefreshDirective,
    QuiButtonModule,
    QuiIconsModule,
    QuiMobileHeaderModule,
    QuiShellModule,
    TabMenuComponent,
    TranslatePipe,
    TundraCardComponent,
    TundraDashboardComponent,
    UnavailableInFastLoginComponent,
  ],
  providers: [MergedBankMove],
  templateUrl: './dashboard-view.component.html',
  styleUrl: './dashboard-view.component.scss',
})
export class DashboardViewComponent {
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly activeFlow = inject(ActiveFlow);
  private readonly dashboardFacade = inject(DashboardFacade);
  private readonly loginFacade = inject(LoginFacade);
  private readonly menuOptions = inject(MenuOptionsFacade);
  protected readonly logout = inject(Logout);
  protected readonly move = inject(MergedBankMove);
  private readonly unavailable = viewChild.required(UnavailableInFastLoginComponent);

  protected readonly titles = tabTitles;
  protected readonly tabs = dashboardTabs;
  protected readonly activeTab = signal(DashboardTab.ACCOUNTS);
  protected readonly menu = computed(() => {
    if (this.activeTab() === DashboardTab.PAYMENTS) return this.menuOptions.getAvailableFeatures(paymentsTabOptions);
    if (this.activeTab() === DashboardTab.CCARDS) return this.menuOptions.getAvailableFeatures(cardsTabOptions);
    return undefined;
  });
  protected readonly plusAction = computed(() => {
    const action = plusActions[this.activeTab()];
    return action && this.menuOptions.getEnabledFeatures(productOptions, action.product) ? action : undefined;
  });

  private readonly user = toSignal(this.loginFacade.userDataResponse.valueNotNull$);
  protected readonly firstName = computed(() => friendlyName(this.user()?.firstName));
  protected readonly dayGreeting = greetingKey(new Date().getHours());
  protected readonly applicationInfo = toSignal(inject(ApplicationFacade).applicationResponse.current$);
  protected readonly isRefreshing = toSignal(this.accountsFacade.loader);

  constructor() {
    if (!this.loginFacade.userDataResponse.value) this.loginFacade.getUsersData();
    this.land(this.activeFlow.getData() as AppLinkData);
    const { communicationPayload } = this.dashboardFacade;
    communicationPayload.valueNotNull$.pipe(takeUntilDestroyed()).subscribe(({ appLinkData }) => {
      this.land(appLinkData);
      communicationPayload.clear();
    });
  }

  protected openTab(tab: DashboardTab): void {
    this.activeTab.set(tab);
    this.dashboardFacade.tab = tab;
  }

  protected refresh(): void {
    this.accountsFacade.reloadAccounts();
  }

  protected doPlusAction(): void {
    const action = this.plusAction();
    if (action?.isProtected && this.loginFacade.isFastLogin) this.unavailable().open();
    else if (action) this.send(action.event);
  }

  protected openSettings(): void {
    this.send(privateSettingsDashboard.flowName);
  }
  protected toActivateTundraAccount(): void {
    this.send(privateTundraActivateAccount.flowName);
  }
  protected toActivateTundraCard(): void {
    this.send(privateTundraActivateVirtualCard.flowName);
  }
  protected toActivateTundraBeneficiaries(): void {
    this.send(privateTundraActivateBeneficiaries.flowName);
  }
  protected toSadadPayments(): void {
    this.send(privateSadadDashboard.events.payments);
  }
  protected doActivateAccount(): void {
    this.send(privateActivateAccount.flowName);
  }

  protected send(name: string): void {
    this.activeFlow.sendEvent({ name });
  }

  /** A link from outside may name a page behind one of the tabs. */
  private land(data: AppLinkData): void {
    const { step } = data;
    if (step && financeLandings.includes(step)) this.openTab(DashboardTab.FINANCE);
    else if (step === privateIpos.landings.sellIpoDashboard) this.openTab(DashboardTab.WEALTH);
    else this.openTab(DashboardTab.ACCOUNTS);
    if (step) this.dashboardFacade.setAppLinkData(data);
  }
}
