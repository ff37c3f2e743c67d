/*
 * Gathers the settings page from the user data, the menu options and the customer's relationship
 * manager. A tapped row goes through goToItem() or navigate(), which open a sheet or send the
 * row's id to the active flow as an event name. In the background the page loads the biometric
 * devices, because logging out reads what that load leaves in the fingerprint facade. A change of
 * language loads the user data and the manager again.
 */
import { ChangeDetectionStrategy, Component, computed, inject, viewChild } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { catchError, concatMap, EMPTY, filter, take } from 'rxjs';

import { ActiveFlow } from '#core/flows/active-flow';
import { readDate } from '#core/ui/date-text';
import { RelationshipManagerFacade } from '#features/relationship-manager/relationship-manager.facade';
import { privateRelationshipManager } from '#features/relationship-manager/relationship-manager.flow-names';
import { QuiCalendarNames } from '#kit/dates/calendar/calendar-names';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiLanguageService } from '#kit/services/language.service';
import { BranchLocationsData } from '#shared/branches/branch-locations.data';
import { SelectBranchComponent } from '#shared/branches/select-branch.component';
import { LiveChatFacade } from '#shared/contact/live-chat.facade';
import { MenuListComponent, type MenuRow } from '#shared/menu/menu-list.component';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { FooterDashboardComponent } from '#shared/results/footer-dashboard.component';
import { QuestionComponent } from '#shared/results/question.component';
import { UnavailableInFastLoginComponent } from '#shared/results/unavailable-in-fast-login.component';
import { LoginFacade } from '#shared/session/login.facade';
import { Logout } from '#shared/session/logout';

import { FileInputWithAvatarComponent } from '../../avatar/file-input-with-avatar.component';
import { FingerprintFacade } from '../../fingerprint.facade';
import { privateSettingsDashboard } from '../../settings.flow-names';
import { appSettingsOptions, BRANCHES, footerEnabledFeatures, supportOptions } from '../../settings.options';

/** Who is logged in, and the way to everything that can be set or asked. */
@Component({
  selector: 'app-settings-dashboard',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    FileInputWithAvatarComponent,
    FooterDashboardComponent,
    MenuListComponent,
    PageComponent,
    QuestionComponent,
    QuiButtonModule,
    QuiTextModule,
    SelectBranchComponent,
    TranslatePipe,
    UnavailableInFastLoginComponent,
  ],
  templateUrl: './settings-dashboard.component.html',
  styleUrl: './settings-dashboard.component.scss',
})
export class SettingsDashboardComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly calendarNames = inject(QuiCalendarNames);
  private readonly fingerprintFacade = inject(FingerprintFacade);
  private readonly languages = inject(QuiLanguageService);
  private readonly liveChatFacade = inject(LiveChatFacade);
  private readonly loginFacade = inject(LoginFacade);
  private readonly logout = inject(Logout);
  private readonly managerFacade = inject(RelationshipManagerFacade);
  private readonly menuOptions = inject(MenuOptionsFacade);

  /**
   * Both sheets are required view children, which throw when read before the view exists, so they
   * are read in event handlers and not while the class is being built.
   */
  private readonly branchHub = viewChild.required(SelectBranchComponent);
  private readonly unavailable = viewChild.required(UnavailableInFastLoginComponent);

  protected readonly user = toSignal(this.loginFacade.userDataResponse.valueNotNull$);
  /**
   * Months count from 1 and the list of names from 0, hence the minus one: day 5, month 3, year
   * 2021 takes name 2 and reads 5 March 2021 in English. Without a date there is no text.
   */
  protected readonly memberDate = computed(() => {
    const date = readDate(this.user()?.creationDate ?? '');
    return date && `${date.day} ${this.calendarNames.getMonths('gregorian', 'long')[date.month - 1]} ${date.year}`;
  });

  /**
   * take(1) makes this one request per load and not one for each change of the user data.
   * Customers without the flag are filtered out, so no manager is asked for and the load ends
   * empty.
   */
  private readonly manager = pageLoad(() =>
    this.loginFacade.userDataResponse.valueNotNull$.pipe(
      take(1),
      filter(({ showRMInformation }) => !!showRMInformation),
      concatMap(() => this.managerFacade.getUsersRmDetail()),
    ),
  );
  /** The row keeps its place while the name is on its way, so that nothing moves under the finger. */
  protected readonly panel1EnabledOptions = computed((): MenuRow[] => {
    const name = this.managerFacade.usersRmDetail?.rmName;
    // The row needs the flag and either a name or a load still running. Once a load ends without a
    // name, the row goes away.
    if (!this.user()?.showRMInformation || !(name || this.manager.isLoading())) return [];
    return [
      {
        id: privateRelationshipManager.flowName,
        icon: 'headset',
        text: name ?? 'private.settingsDashboard.options.manager',
      },
    ];
  });
  protected readonly panel2EnabledOptions = computed(() => this.menuOptions.getAvailableFeatures(appSettingsOptions));
  protected readonly panel3EnabledOptions = supportOptions;
  protected readonly footerEnabledFeatures = footerEnabledFeatures;
  protected readonly flowName = privateSettingsDashboard.flowName;
  protected readonly branches = BranchLocationsData;

  protected readonly chat = pageAction(() => this.liveChatFacade.openChat());

  /**
   * The result is not used here; what matters is the current device that the facade keeps. A
   * failure is swallowed, so it does not disturb a page that works without it.
   */
  constructor() {
    // The logout needs to know whether this phone is registered. Nothing on the page waits for it.
    pageLoad(() => this.fingerprintFacade.loadMainData().pipe(catchError(() => EMPTY)));
  }

  protected navigate(name: string): void {
    // The branches open as a sheet on this page; every other name is passed on as a flow event.
    if (name === BRANCHES) this.branchHub().openHub();
    else this.activeFlow.sendEvent({ name });
  }

  /**
   * The guarded way to a row: in a fast login each item, the branches included, opens the notice
   * instead. Calling navigate() directly skips this check.
   */
  protected goToItem(name: string): void {
    if (this.loginFacade.isFastLogin) this.unavailable().open();
    else this.navigate(name);
  }

  protected doChangeLanguage(): void {
    // The language changes first, so that both reloads start under the new one. Whatever is not
    // English switches to English.
    this.languages.currentLanguageCode = this.languages.currentLanguageCode === 'en' ? 'ar' : 'en';
    this.loginFacade.refreshUsersData();
    this.manager.refresh();
  }

  protected doLogout(): void {
    // Must come before the logout, since it reads the customer's names and the current device at
    // once from data of the running session. The storing itself is not awaited.
    this.fingerprintFacade.rememberRegisteredCustomer();
    void this.logout.logOut();
  }
}
