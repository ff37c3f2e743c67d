/*
 * Runs the page of one account: opens it, loads its rows, and leads on to sheets and other flows.
 * ShownAccount and TransactionList are provided here, so each page has its own pair, shared with
 * the components inside it. Loading goes through open(), which ends in one of three ways: back
 * when there is no account, on to a transaction's sheet when the flow's data names one, or to the
 * plain account. A failure is reported and also leads back. As long as this lasts, account() is
 * undefined.
 */
import { ChangeDetectionStrategy, Component, computed, ErrorHandler, inject, Injector, viewChild } from '@angular/core';
import { takeUntilDestroyed, toObservable } from '@angular/core/rxjs-interop';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { catchError, filter, forkJoin, NEVER, type Observable, of, switchMap, take, tap } from 'rxjs';

import type { Account } from '#api/records/accounts/account';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { answered, loaded } from '#core/records/load-into';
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
import { accountName } from '#shared/accounts/account-row';
import { AccountsOptionsHubComponent } from '#shared/accounts/accounts-options-hub.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { AmountComponent } from '#shared/money/amount.component';
import { ActionCover } from '#shared/page/action-cover';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { LoginFacade } from '#shared/session/login.facade';
import { TransactionSearchComponent } from '#shared/transactions/transaction-search.component';
import { AccountNumberPipe } from '#shared/wording/account-number';

import { accountDetailsButtons, accountServices } from '../../accounts.options';
import { notifiedTransaction } from '../../notified-transaction';
import { TransactionsFacade } from '../../transactions.facade';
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
  private readonly cover = inject(ActionCover);
  private readonly emergencyCashFacade = inject(EmergencyCashFacade);
  private readonly errorHandler = inject(ErrorHandler);
  private readonly injector = inject(Injector);
  private readonly loginFacade = inject(LoginFacade);
  private readonly menuOptionsFacade = inject(MenuOptionsFacade);
  private readonly notifications = inject(NotificationService);
  private readonly oldOrders = inject(TundraStandingOrdersFacade);
  private readonly shownAccount = inject(ShownAccount);
  private readonly transactionsFacade = inject(TransactionsFacade);
  private readonly translate = inject(TranslateService);
  protected readonly list = inject(TransactionList);

  /**
   * The text is the name of a template reference, so #optionsHub has to stay in the HTML; reading
   * a required query that finds nothing throws.
   */
  private readonly optionsHub = viewChild.required<GenericHubContainerComponent>('optionsHub');
  private readonly transactionSheet = viewChild.required(TransactionSheetComponent);

  /** Until all is there nothing can be begun that a notified transaction would open over. */
  protected readonly account = computed(() => (this.opening.isLoading() ? undefined : this.shownAccount.account()));
  protected readonly accountName = accountName;
  protected readonly tabs = tabs;
  /**
   * Each button is looked up by its own id, so the menu facade can answer differently for each of
   * them.
   */
  protected readonly buttons = computed(() => {
    const has = (id: string) => this.menuOptionsFacade.getEnabledFeatures(accountDetailsButtons, id);
    return {
      transfer: has(HubOptions.ShowTransferButton),
      cards: has(HubOptions.ShowCardsButton),
      more: has(HubOptions.ShowMoreActionsButton),
    };
  });
  protected readonly services = computed(() => this.menuOptionsFacade.getAvailableFeatures(accountServices));

  /**
   * The error is caught inside the load, so pageLoad does not see it. leaveAfter() answers with a
   * stream that never ends, and the page goes on loading until it is left.
   */
  protected readonly opening = pageLoad(() => this.open().pipe(catchError((error) => this.leaveAfter(error))));
  private readonly openEmergencyCash = pageAction(
    () => {
      // Has to be called before loaded() is returned, as it starts the request whose outcome
      // loaded() hands to next. The registration is looked up anew on every run.
      this.emergencyCashFacade.loadRegisteredEmergencyCash();
      return loaded(this.emergencyCashFacade.isEmergencyCashServiceRegistered);
    },
    { next: (isRegistered) => this.goToEmergencyCash(isRegistered) },
  );

  constructor() {
    // Nothing can be tapped while the beneficiary of an old standing order is looked up.
    const { loader$ } = inject(TundraActivateBeneficiariesFacade);
    // Injected here because the callback below runs outside the injection context, where inject()
    // would throw.
    const loader = inject(QuiLoaderService);
    // filter(Boolean) lets through each start of a look-up, and the loader service then gets the
    // unfiltered stream, in which the end can be seen too. takeUntilDestroyed() without an
    // argument needs the constructor's injection context, and it ends this subscription together
    // with the page.
    loader$.pipe(filter(Boolean), takeUntilDestroyed()).subscribe(() => loader.waitForIsLoading(loader$));
  }

  protected openTransfer(): void {
    this.shownAccount.goTo(privateTransfers.flowName);
  }
  protected openCards(): void {
    this.shownAccount.goTo(privateActivateDebitCard.flowName);
  }

  /**
   * The hub is closed first, whichever way follows. Emergency cash does not go straight to its
   * flow like the others, because the registration has to be known first; goToEmergencyCash() then
   * decides.
   */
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

  private open(): Observable<unknown> {
    // Both ids must consist of digits. An accountId of '0' with a transactionId of 15 gives the
    // numbers 0 and 15, while a missing id becomes the text 'undefined', fails the test and leaves
    // no notice.
    const notice = notifiedTransaction(this.activeFlow.getData()); // none when the customer comes back to the account
    // Called before the account is opened, so the transaction need not wait for it. The answer is
    // picked up in openNotified() through transactionsDetailsResponse.
    if (notice) this.transactionsFacade.getTransactionsByIdAndRecordId(notice.accountId, notice.transactionId);
    // Without a notice the id is undefined and ShownAccount settles which account to open. Since 0
    // is a valid id, it must be told from undefined and not tested for truth.
    return this.shownAccount.open(notice?.accountId).pipe(
      switchMap((account) => {
        if (!account) return this.leave();
        this.loadData(account);
        // With a notice the page load lasts until the transaction's sheet has been opened, and the
        // details are left to the account sheet, which requests them when needed. Without one,
        // of() ends the load at once while the details are still on their way.
        return notice ? this.openNotified() : of(this.shownAccount.loadDetails());
      }),
    );
  }

  private loadData({ id }: Account): void {
    // Undefined leaves the choice of the first tab to the list. The flag is read here and must not
    // be cleared before.
    this.list.open(id as number, this.oldOrders.isStandingOrderTab ? AccountFilterType.SCHEDULED : undefined);
    // The flag holds for one opening. Left set, it would lead the next account to the SCHEDULED
    // tab as well.
    this.oldOrders.isStandingOrderTab = false;
    if (!this.loginFacade.userDataResponse.value) this.loginFacade.getUsersData(); // the menus follow from the roles
  }

  /** Opens the transaction that a notice is about, once there are rows around it. */
  private openNotified(): Observable<unknown> {
    // toObservable() needs an injection context, and this runs later than the constructor, so the
    // injector is passed in. loadData() must have run before: otherwise isLoading could be false
    // because nothing has started, and the wait would end too early. take(1) completes the stream,
    // without which forkJoin would not emit.
    const areRowsThere$ = toObservable(this.list.transactions.isLoading, { injector: this.injector }).pipe(
      filter((isLoading) => !isLoading),
      take(1),
    );
    // The sheet opens when both the transaction and the rows are there, whichever comes last. It
    // receives what include() returns rather than the answer itself, so the list knows the
    // transaction before it is shown.
    return forkJoin([answered(this.transactionsFacade.transactionsDetailsResponse), areRowsThere$]).pipe(
      tap(([transaction]) => this.transactionSheet().openTransactionDetails(this.list.include(transaction))),
    );
  }

  private goToEmergencyCash(isRegistered: boolean): void {
    // An unregistered customer stays on the page and gets a notification instead. The return only
    // ends the method here, as goTo() is the last thing to do on this path.
    if (isRegistered) return this.shownAccount.goTo(emergencyCashManagement.flowName);
    this.notifications.danger({
      title: this.translate.instant('private.accounts.emergency_cash') as string,
      description: this.translate.instant('private.accounts.isEmergencyRegistered') as string,
    });
  }

  /** The page keeps its skeleton while it goes. */
  private leave(): Observable<never> {
    this.activeFlow.sendEvent({ name: FlowEvents.Back });
    // NEVER neither emits nor completes, so opening stays in its loading state and account() stays
    // undefined. A stream that completed would end the loading and show the page without an
    // account just before it disappears.
    return NEVER;
  }
  private leaveAfter(error: unknown): Observable<never> {
    // catchError has taken the error out of the stream, so it is handed on here, to the cover and
    // to Angular's ErrorHandler; otherwise it would be lost when the page goes back.
    this.cover.reportSilence(error);
    this.errorHandler.handleError(error);
    return this.leave();
  }
}
