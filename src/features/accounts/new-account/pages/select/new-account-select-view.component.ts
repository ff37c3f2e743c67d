import { ChangeDetectionStrategy, Component, computed, DestroyRef, inject, signal } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { finalize } from 'rxjs';

import { type Account, AccountEnums } from '#api/records/accounts/account';
import { GOLD } from '#api/records/common/amount';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { loaded } from '#core/records/load-into';
import type { SecureResponse } from '#core/records/response-store';
import { BusyIndicatorService } from '#core/ui/busy-indicator.service';
import { LoginFacade } from '#shared/session/login.facade';
import { QuiPanelModule } from '#kit/display/panel/panel.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiLoaderFullComponent } from '#kit/overlays/loader/loader.components';
import { QuiNotificationService } from '#kit/overlays/notification/notification.service';
import { QuiNotificationLevel } from '#kit/overlays/notification/notification.types';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { QuiMobileHeaderModule } from '#kit/shell/mobile-header.component';
import { QuiShellModule } from '#kit/shell/shell-container.component';
import { GenericSkeletonContainerComponent } from '#shared/containers/generic-skeleton-container.component';

import { DashboardProductAction } from '#features/dashboard/dashboard.types';
import { newAccountTypesMenuOptions } from '../../account-types';
import { NewAccountFacade } from '../../new-account.facade';
import { privateNewAccount, privateNewGoldAccount } from '../../new-account.flow-names';
import { NewGoldAccountFacade } from '../../new-gold-account.facade';
import { ExplanationSheetComponent } from '../../opening/explanation-sheet.component';

/** Which kind of account it shall be. */
@Component({
  selector: 'app-new-account-select-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    ExplanationSheetComponent,
    GenericSkeletonContainerComponent,
    QuiIconsModule,
    QuiLoaderFullComponent,
    QuiMobileHeaderModule,
    QuiPanelModule,
    QuiShellModule,
    QuiTextModule,
    TranslatePipe,
  ],
  providers: [BusyIndicatorService],
  templateUrl: './new-account-select-view.component.html',
  styleUrl: './new-account-select-view.component.scss',
})
export class NewAccountSelectViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly destroyRef = inject(DestroyRef);
  private readonly loginFacade = inject(LoginFacade);
  private readonly menuOptions = inject(MenuOptionsFacade);
  private readonly newAccountFacade = inject(NewAccountFacade);
  private readonly newGoldAccountFacade = inject(NewGoldAccountFacade);
  private readonly quiNotificationService = inject(QuiNotificationService);
  private readonly translate = inject(TranslateService);
  protected readonly busyIndicator = inject(BusyIndicatorService);

  private readonly userData = toSignal(this.loginFacade.userDataResponse.current$);
  protected readonly typesOfAccountEnabled = computed(() =>
    this.userData() ? this.menuOptions.getAvailableFeatures(newAccountTypesMenuOptions) : [],
  );
  /** The id of the type that the bank is asked about. */
  protected readonly asked = signal('');
  protected readonly benefits = [1, 2, 3].map(
    (number) => `private.newAccount.selectView.currentAccountBenefits.benefit${number}`,
  );
  protected readonly goldReasons = [
    'private.newAccount.selectView.descBriefGoldCurrentAccount_shariahCompliant',
    'private.newAccount.selectView.descBriefGoldCurrentAccount_noTransaction',
    'private.newAccount.selectView.descBriefGoldCurrentAccount_competitivePricing',
  ];
  protected readonly gold = DashboardProductAction.open_new_golden_account;

  constructor() {
    const { userDataResponse } = this.loginFacade;
    if (!userDataResponse.value) this.loginFacade.getUsersData();
    this.busyIndicator.waitForKernGetResponseSecure(userDataResponse);
  }

  protected goToItem(id: string): void {
    if (this.asked()) return;
    if (id === this.gold) this.createNewGoldAccount();
    else this.createNewAccount();
  }

  protected cancel(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Back });
  }

  private createNewAccount(): void {
    this.newAccountFacade.checkNewAccount(true);
    this.ask(DashboardProductAction.open_new_account, this.newAccountFacade.checkNewAccountOpeningResponse, () =>
      this.activeFlow.sendEvent({ name: privateNewAccount.steps.purpose }),
    );
  }

  private createNewGoldAccount(): void {
    this.quiNotificationService.hideAllNotifications();
    if (!this.userData()?.nationalIdNumber?.startsWith('1')) {
      return this.refuse('nonSaudi_customer_not_allowed', QuiNotificationLevel.Normal);
    }
    this.newGoldAccountFacade.loadAccounts();
    this.ask(this.gold, this.newGoldAccountFacade.accountsList, (accounts) => {
      if (accounts.some(isActiveGoldAccount)) this.refuse('already_have_gold_account', QuiNotificationLevel.Long);
      else this.activeFlow.sendEvent({ name: privateNewGoldAccount.flowName });
    });
  }

  /** Goes on with the answer that is on its way. Without one the customer is still here and can try again. */
  private ask<T>(id: string, store: SecureResponse<T>, next: (answer: NonNullable<T>) => void): void {
    this.asked.set(id);
    loaded(store)
      .pipe(
        takeUntilDestroyed(this.destroyRef),
        finalize(() => this.asked.set('')),
      )
      .subscribe(next);
  }

  private refuse(reason: string, level: QuiNotificationLevel): void {
    const title = this.translate.instant(`private.newAccount.selectView.errors.${reason}`) as string;
    this.quiNotificationService.danger({ title, level });
  }
}

const isActiveGoldAccount = ({ currency, status }: Account): boolean =>
  currency?.currency === GOLD && status === AccountEnums.Status.ACTIVE;
