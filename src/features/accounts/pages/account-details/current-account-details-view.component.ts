import { ChangeDetectionStrategy, Component, computed, inject, Injector, viewChild } from '@angular/core';
import { takeUntilDestroyed, toObservable } from '@angular/core/rxjs-interop';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { filter, take, tap } from 'rxjs';

import type { Account } from '#api/records/accounts/account';
import type { AccountTransaction } from '#api/records/accounts/transactions';
import { ActiveFlow } from '#core/flows/active-flow';
import { loaded } from '#core/records/load-into';
import { NotificationService } from '#core/ui/notification.service';
import { emergencyCashManagement, privateActivateDebitCard } from '#features/debit-cards/debit-cards.flow-names';
import { EmergencyCashFacade } from '#features/debit-cards/emergency-cash/emergency-cash.facade';
import { TundraActivateBeneficiariesFacade } from '#features/merged-bank/tundra-activate-beneficiaries.facade';
import { TundraStandingOrdersFacade } from '#features/merged-bank/tundra-standing-orders.facade';
import { privateTransfers } from '#features/transfers/transfers.flow-names';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiTabsModule } from '#kit/display/tabs/tab-control.component';
import { QuiLoaderService } from '#kit/overlays/loader/loader.service';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { AccountNameSheetComponent } from '#shared/accounts/account-name-sheet.component';
import { AccountsOptionsHubComponent } from '#shared/accounts/accounts-options-hub.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { AmountComponent } from '#shared/money/amount.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { LoginFacade } from '#shared/session/login.facade';
import { TransactionSearchComponent } from '#shared/transactions/transaction-search.component';
import { AccountNumberPipe } from '#shared/wording/account-number';

import { accountDetailsButtons, accountServices } from '../../accounts.options';
import { AccountRowsComponent } from './account-rows.component';
import { AccountSheetComponent } from './account-sheet.component';
import { FilterSheetComponent } from './filter/filter-sheet.component';
import { ShownAccount } from './shown-account';
import { StandingOrderSheetComponent } from './standing-order/standing-order-sheet.component';
import { TransactionSheetComponent } from './transaction/transaction-sheet.component';
import { AccountFilterType, TransactionList } from './transaction-list';

const tabs = [
  { id: AccountFilterType.ALL, label: 'private.accounts.tabs.all' },
  { id: AccountFilterType.IN, label: 'private.accounts.tabs.in' },
  { id: AccountFilterType.OUT, label: 'private.accounts.tabs.out' },
  { id: AccountFilterType.SAVED, label: 'private.accounts.tabs.saved' },
  { id: AccountFilterType.SCHEDULED, label: 'private.accounts.tabs.scheduled' },
] as const;

const { HubOptions } = MenuOptionIds.Accounts.Dashboard;

/** One account: how much there is, what happened to it, and what can be done with it. */
@Component({
  selector: 'app-current-account-details-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AccountNumberPipe,
    AccountNameSheetComponent,
    AccountRowsComponent,
    AccountSheetComponent,
    AccountsOptionsHubComponent,
    AmountComponent,
    FilterSheetComponent,
    GenericHubContainerComponent,
    PageComponent,
    QuiButtonModule,
    QuiIconsModule,
    QuiTabsModule,
    StandingOrderSheetComponent,
    TransactionSheetComponent,
    TransactionSearchComponent,
    TranslatePipe,
  ],
  providers: [ShownAccount, TransactionList],
  templateUrl: './current-account-details-view.component.html',
  styleUrl: './current-account-details-view.component.scss',
})
export class CurrentAccountDetailsViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly emergencyCashFacade = inject(EmergencyCashFacade);
  private readonly injector = inject(Injector);
  private readonly loginFacade = inject(LoginFacade);
  private readonly menuOptionsFacade = inject(MenuOptionsFacade);
  private readonly notifications = inject(NotificationService);
  private readonly oldOrders = inject(TundraStandingOrdersFacade);
  private readonly shownAccount = inject(ShownAccount);
  private readonly translate = inject(TranslateService);
  protected readonly list = inject(TransactionList);

  private readonly optionsHub = viewChild.required<GenericHubContainerComponent>('optionsHub');
  private readonly transactionSheet = viewChild.required(TransactionSheetComponent);

  protected readonly account = this.shownAccount.account;
  protected readonly tabs = tabs;
  protected readonly buttons = computed(() => {
    const has = (id: string) => this.menuOptionsFacade.getEnabledFeatures(accountDetailsButtons, id);
    return {
      transfer: has(HubOptions.ShowTransferButton),
      cards: has(HubOptions.ShowCardsButton),
      more: has(HubOptions.ShowMoreActionsButton),
    };
  });
  protected readonly services = computed(() => this.menuOptionsFacade.getAvailableFeatures(accountServices));

  /** What a notice is about; absent when the customer comes back to the account. */
  private readonly notified = this.activeFlow.getData<AccountTransaction>('notified');
  protected readonly opening = pageLoad(() => this.shownAccount.open().pipe(tap((account) => this.loadData(account))));
  private readonly openEmergencyCash = pageAction(
    () => {
      this.emergencyCashFacade.loadRegisteredEmergencyCash();
      return loaded(this.emergencyCashFacade.isEmergencyCashServiceRegistered);
    },
    { next: (isRegistered) => this.goToEmergencyCash(isRegistered) },
  );

  constructor() {
    // Nothing can be tapped while the beneficiary of an old standing order is looked up.
    const { loader$ } = inject(TundraActivateBeneficiariesFacade);
    const loader = inject(QuiLoaderService);
    loader$.pipe(filter(Boolean), takeUntilDestroyed()).subscribe(() => loader.waitForIsLoading(loader$));
  }

  protected openTransfer(): void {
    this.shownAccount.goTo(privateTransfers.flowName);
  }
  protected openCards(): void {
    this.shownAccount.goTo(privateActivateDebitCard.flowName);
  }

  protected closeOptionsAndNavigate(flowName: string): void {
    this.optionsHub().closeHub();
    if (flowName === emergencyCashManagement.flowName) this.openEmergencyCash.run();
    else this.shownAccount.goTo(flowName);
  }

  protected openAccountName(sheet: AccountNameSheetComponent): void {
    this.shownAccount.select();
    sheet.open();
  }
  protected rename(name: string): void {
    this.shownAccount.rename(name);
  }

  private loadData({ id }: Account): void {
    this.list.open(id as number, this.oldOrders.isStandingOrderTab ? AccountFilterType.SCHEDULED : undefined);
    this.oldOrders.isStandingOrderTab = false;
    if (!this.loginFacade.userDataResponse.value) this.loginFacade.getUsersData(); // the menus follow from the roles
    if (this.notified) this.openNotified(this.notified);
    else this.shownAccount.loadDetails();
  }

  /** Opens the transaction that a notice is about, once there are rows around it. */
  private openNotified(transaction: AccountTransaction): void {
    toObservable(this.list.transactions.isLoading, { injector: this.injector })
      .pipe(
        filter((isLoading) => !isLoading),
        take(1),
      )
      .subscribe(() => this.transactionSheet().openTransactionDetails(this.list.include(transaction)));
  }

  private goToEmergencyCash(isRegistered: boolean): void {
    if (isRegistered) return this.shownAccount.goTo(emergencyCashManagement.flowName);
    this.notifications.danger({
      title: this.translate.instant('private.accounts.emergency_cash') as string,
      description: this.translate.instant('private.accounts.isEmergencyRegistered') as string,
    });
  }
}
