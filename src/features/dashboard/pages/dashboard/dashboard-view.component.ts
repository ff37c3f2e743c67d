/*
 * Holds the frame of the dashboard together: which tab is open, what the heading says, who is
 * greeted, and when a pull may refresh. The open tab lives in the dashboard facade, and the
 * computed values here derive from it. Refreshing is passed on to the view in the tab outlet,
 * while the pull directive supplies the timing of the mark. On creation the view asks for missing
 * user data and takes up a waiting app link.
 */
import { ChangeDetectionStrategy, Component, computed, inject, linkedSignal, viewChild } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { ConfigureCardFacade } from '#features/debit-cards/configure/configure-card.facade';
import { privateSadadDashboard } from '#features/sadad/sadad.flow-names';
import { QuiTabsModule } from '#kit/display/tabs/tab-control.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';
import { ApplicationFacade } from '#shared/application/application.facade';
import { LoginFacade } from '#shared/session/login.facade';
import { friendlyName } from '#shared/wording/friendly-name';

import { DashboardFacade } from '../../dashboard.facade';
import { DashboardTab } from '../../dashboard.types';
import { DashboardHeaderComponent } from '../../header/dashboard-header.component';
import { greetingKey } from '../../header/greeting';
import { DashboardSearchComponent } from '../../header/search/dashboard-search.component';
import { MergedBankMove } from '../../merged-bank/merged-bank-move';
import { MoveFinishedComponent } from '../../merged-bank/move-finished.component';
import { EmptyAccountsComponent } from '../../tabs/empty-accounts.component';
import { TabOutletComponent } from '../../tabs/tab-outlet.component';
import { productTabs, tabs } from '../../tabs/tabs';
import { BetaDisclaimerComponent } from './beta-disclaimer.component';
import { PullToRefreshDirective } from './pull-to-refresh.directive';
import { TabBarComponent } from './tab-bar.component';

/** The home of the private area: the frame around the tab that is open. */
@Component({
  selector: 'app-dashboard-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    BetaDisclaimerComponent,
    DashboardHeaderComponent,
    DashboardSearchComponent,
    EmptyAccountsComponent,
    MoveFinishedComponent,
    PullToRefreshDirective,
    QuiIconsModule,
    QuiShellModule,
    QuiTabsModule,
    TabBarComponent,
    TabOutletComponent,
    TranslatePipe,
  ],
  providers: [MergedBankMove],
  templateUrl: './dashboard-view.component.html',
  styleUrl: './dashboard-view.component.scss',
})
export class DashboardViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly loginFacade = inject(LoginFacade);
  protected readonly facade = inject(DashboardFacade);
  /**
   * Provided by this component itself, so it is created and destroyed together with the view.
   */
  protected readonly move = inject(MergedBankMove);
  /**
   * Undefined until the template has drawn the outlet, hence the optional calls below.
   */
  private readonly outlet = viewChild(TabOutletComponent);
  private readonly puller = viewChild(PullToRefreshDirective);

  protected readonly tabs = tabs;
  protected readonly productTabs = productTabs;
  /**
   * A computed follows only signals, so `facade.tab` has to read one for this and all that derives
   * from it to stay current.
   */
  protected readonly activeTab = computed(() => this.facade.tab);
  protected readonly isHome = computed(() => this.activeTab() === DashboardTab.ACCOUNTS);
  protected readonly isProduct = computed(() => productTabs.includes(this.activeTab()));
  /**
   * The product tabs share one heading; another tab brings its own title from `tabs`.
   */
  protected readonly heading = computed(() =>
    this.isProduct() ? 'private.dashboard.tabs.products' : tabs[this.activeTab()].title,
  );

  /**
   * Disabled as long as there is no view or the view has no `refresh`. A view with `refresh` but
   * without `isPullToRefreshDisabled` can be pulled, since the missing answer counts as false.
   */
  protected readonly isPullToRefreshDisabled = computed(() => {
    const view = this.outlet()?.view();
    return !view?.refresh || !!view.isPullToRefreshDisabled?.();
  });
  /** From the moment that the finger lets go until the mark has gone up again. */
  protected readonly isRefreshing = linkedSignal({
    // Each change of `activated` puts the value back to false. `refresh()` sets it to true while
    // `activated` is still true; 1500 ms later the directive resets `activated`, and that ends the
    // refreshing state without a timer here.
    source: () => this.puller()?.activated(),
    computation: () => false,
  });

  /**
   * Undefined until the user data arrive, so `friendlyName` is also called without a name.
   */
  private readonly user = toSignal(this.loginFacade.userDataResponse.valueNotNull$);
  protected readonly firstName = computed(() => friendlyName(this.user()?.firstName));
  /**
   * The hour is read once, when the view is created.
   */
  protected readonly dayGreeting = greetingKey(new Date().getHours());
  protected readonly applicationInfo = toSignal(inject(ApplicationFacade).applicationResponse.current$);
  /** Nothing waits for it: the accounts show whether or not a card was set up. */
  readonly isCardConfigured = toSignal(inject(ConfigureCardFacade).getIsCardConfigured());

  constructor() {
    // Asked for only when no user data are held yet; the answer arrives through
    // `userDataResponse`, which `user` follows.
    if (!this.loginFacade.userDataResponse.value) this.loginFacade.getUsersData();
    const { communicationPayload } = this.facade;
    // Needs the constructor: `takeUntilDestroyed` without an argument works only in an injection
    // context.
    communicationPayload.valueNotNull$.pipe(takeUntilDestroyed()).subscribe(({ appLinkData }) => {
      this.facade.land(appLinkData);
      // Cleared once the link has been followed, so that the next visit to the dashboard does not
      // land there again.
      communicationPayload.clear();
    });
  }

  protected refresh(): void {
    this.isRefreshing.set(true);
    // Does nothing when the open tab has no view or cannot refresh.
    this.outlet()?.view()?.refresh?.();
  }

  /**
   * Only names the event; the active flow decides where it leads.
   */
  protected toSadadPayments(): void {
    this.activeFlow.sendEvent({ name: privateSadadDashboard.events.payments });
  }
}
