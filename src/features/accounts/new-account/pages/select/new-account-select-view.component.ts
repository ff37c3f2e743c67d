/*
 * Offers the kinds of account that the customer's roles allow and starts the flow of the chosen
 * one. The user's data is loaded for the page, and both the list of kinds and the check for
 * citizens read it. A current account goes on after the facade's own check. For gold,
 * findGoldRefusal() returns either a reason or undefined, and that result decides between a
 * notification and the gold flow. A refusal is thus an ordinary value and not an error.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { map, type Observable, of } from 'rxjs';

import { type Account, AccountEnums } from '#api/records/accounts/account';
import { GOLD } from '#api/records/common/amount';
import { answered } from '#core/records/load-into';
import { QuiPanelModule } from '#kit/display/panel/panel.component';
import { QuiLoaderFullComponent } from '#kit/overlays/loader/loader.components';
import { QuiNotificationService } from '#kit/overlays/notification/notification.service';
import { QuiNotificationLevel } from '#kit/overlays/notification/notification.types';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { InfoSheetComponent } from '#shared/containers/info-sheet.component';
import { DashboardProductAction } from '#shared/menu/dashboard-product-action';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { LoginFacade } from '#shared/session/login.facade';

import { newAccountTypesMenuOptions } from '../../account-types';
import { NewAccountFacade } from '../../new-account.facade';
import { privateNewAccount, privateNewGoldAccount } from '../../new-account.flow-names';
import { NewGoldAccountFacade } from '../../new-gold-account.facade';

interface Refusal {
  /**
   * A translation key, not the text itself; refuse() translates it.
   */
  readonly text: string;
  readonly level: QuiNotificationLevel;
}
const NOT_A_CITIZEN: Refusal = {
  text: 'private.newAccount.selectView.errors.nonSaudi_customer_not_allowed',
  level: QuiNotificationLevel.Normal,
};
const HAS_ONE: Refusal = {
  text: 'private.newAccount.selectView.errors.already_have_gold_account',
  level: QuiNotificationLevel.Long,
};

/** The customer chooses the kind of account. */
@Component({
  selector: 'app-new-account-select-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [InfoSheetComponent, PageComponent, QuiIconsModule, QuiLoaderFullComponent, QuiPanelModule, TranslatePipe],
  templateUrl: './new-account-select-view.component.html',
  styleUrl: './new-account-select-view.component.scss',
})
export class NewAccountSelectViewComponent {
  private readonly loginFacade = inject(LoginFacade);
  private readonly menuOptions = inject(MenuOptionsFacade);
  private readonly newAccountFacade = inject(NewAccountFacade);
  private readonly newGoldAccountFacade = inject(NewGoldAccountFacade);
  private readonly quiNotificationService = inject(QuiNotificationService);
  private readonly translate = inject(TranslateService);

  private readonly userData = toSignal(this.loginFacade.userDataResponse.current$);
  /**
   * Empty until the user's data is there. Reading userData() also makes the list recompute when
   * the data arrives or changes.
   */
  protected readonly typesOfAccountEnabled = computed(() =>
    this.userData() ? this.menuOptions.getAvailableFeatures(newAccountTypesMenuOptions) : [],
  );
  protected readonly benefits = [1, 2, 3].map(
    (number) => `private.newAccount.selectView.currentAccountBenefits.benefit${number}`,
  );
  protected readonly goldReasons = [
    'private.newAccount.selectView.descBriefGoldCurrentAccount_shariahCompliant',
    'private.newAccount.selectView.descBriefGoldCurrentAccount_noTransaction',
    'private.newAccount.selectView.descBriefGoldCurrentAccount_competitivePricing',
  ];
  protected readonly gold = DashboardProductAction.open_new_golden_account;

  /** The roles say which kinds are offered. */
  protected readonly customer = pageLoad(() => {
    // Asks for the data only when none is held yet. In both cases the page load then follows the
    // same userDataResponse.
    if (!this.loginFacade.userDataResponse.value) this.loginFacade.getUsersData();
    return answered(this.loginFacade.userDataResponse);
  });
  protected readonly chooseCurrent = pageAction(() => this.newAccountFacade.checkNewAccount(true), {
    flow: privateNewAccount,
    next: 'purpose',
  });
  protected readonly chooseGold = pageAction(() => this.findGoldRefusal(), {
    flow: privateNewGoldAccount,
    // Undefined leads into the gold flow. With a refusal, refuse() shows the notification and
    // returns nothing, so no next step is named.
    next: (refusal) => (refusal ? this.refuse(refusal) : { name: privateNewGoldAccount.flowName }),
  });

  /** Gold accounts are for citizens, one each. */
  private findGoldRefusal(): Observable<Refusal | undefined> {
    // An id such as '1234' passes and '2345' is refused. A missing id is refused too, because the
    // optional chain gives undefined and the negation makes that true. The check precedes the
    // loading of accounts, so a refusal here costs no request. It reads the user's data at the
    // moment of the tap, which is why that has to be loaded before.
    if (!this.userData()?.nationalIdNumber?.startsWith('1')) return of(NOT_A_CITIZEN);
    // One match is enough for a refusal. With no accounts at all, some() gives false and the way
    // is free.
    return this.newGoldAccountFacade
      .loadAccounts()
      .pipe(map((accounts) => (accounts.some(isActiveGoldAccount) ? HAS_ONE : undefined)));
  }

  private refuse({ text, level }: Refusal): void {
    // instant() does not wait for translations: it uses those already loaded and gives back the
    // key when the text is not among them.
    const title = this.translate.instant(text) as string;
    this.quiNotificationService.danger({ title, level });
  }
}

/**
 * A gold account in any status other than ACTIVE does not stand in the way of a new one. The
 * constant may stand below the class because it is read when the customer chooses gold, long after
 * the module has been evaluated.
 */
const isActiveGoldAccount = ({ currency, status }: Account): boolean =>
  currency?.currency === GOLD && status === AccountEnums.Status.ACTIVE;
