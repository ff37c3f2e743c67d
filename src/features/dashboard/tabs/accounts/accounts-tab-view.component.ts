/*
 * Presents the loaded account list as signals for the template and sends the customer on to other
 * flows. The list, its failure and its loading state come from AccountsFacade, while the gold
 * account's transactions are fetched separately once its id is known. The event that starts a flow
 * carries only a name, so the account has to be stored on the facades first. The options hub works
 * on the account it was opened for, and changing the visibility of a balance ends in a reload of
 * the list.
 */
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  DestroyRef,
  effect,
  inject,
  input,
  signal,
  untracked,
  viewChild,
} from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { finalize, take, takeUntil } from 'rxjs';

import type { Account } from '#api/records/accounts/account';
import { ActiveFlow } from '#core/flows/active-flow';
import { privateAccounts } from '#features/accounts/accounts.flow-names';
import { privateActivateDebitCard } from '#features/debit-cards/debit-cards.flow-names';
import { privateBuyGold, privateGoldAccount, sellGold } from '#features/gold/gold.flow-names';
import { GoldAccountFacade } from '#features/gold/gold-account.facade';
import { TundraStandingOrdersFacade } from '#features/merged-bank/tundra-standing-orders.facade';
import { privateTransfers } from '#features/transfers/transfers.flow-names';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { isCurrent, isGold } from '#shared/accounts/account-kinds';
import { AccountNameSheetComponent } from '#shared/accounts/account-name-sheet.component';
import { accountName } from '#shared/accounts/account-row';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { AccountsOptionsHubComponent } from '#shared/accounts/accounts-options-hub.component';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { copier } from '#shared/rows/copier';
import { AccountNumberPipe } from '#shared/wording/account-number';

import { hasOpenStandingOrders } from '../../merged-bank/merged-bank-step';
import { TundraCardComponent } from '../../merged-bank/tundra-card.component';
import { AccountPanelComponent } from './account-panel.component';
import { AccountsSkeletonComponent } from './accounts-skeleton.component';
import { accountCardButtons, accountOptions, showBalanceOption } from './accounts-tab.options';

const { Buttons, HubOptions } = MenuOptionIds.Accounts.Dashboard;

/** The customer's accounts with their balances: what everybody wants to see first. */
@Component({
  selector: 'app-accounts-tab-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AccountNumberPipe,
    AccountNameSheetComponent,
    AccountPanelComponent,
    AccountsOptionsHubComponent,
    AccountsSkeletonComponent,
    GenericHubContainerComponent,
    MissingContentComponent,
    QuiButtonModule,
    TranslatePipe,
    TundraCardComponent,
  ],
  templateUrl: './accounts-tab-view.component.html',
  styleUrl: './accounts-tab-view.component.scss',
})
export class AccountsTabViewComponent {
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly activeFlow = inject(ActiveFlow);
  private readonly oldOrders = inject(TundraStandingOrdersFacade);
  private readonly copy = copier('private.accounts.accountCopied');
  private readonly destroyRef = inject(DestroyRef);
  private readonly goldAccountFacade = inject(GoldAccountFacade);
  private readonly menuOptionsFacade = inject(MenuOptionsFacade);
  /**
   * Required queries throw when read before the view exists, so the hub and the name sheet are
   * read only inside handlers, never while the class is being constructed.
   */
  private readonly optionsHub = viewChild.required<GenericHubContainerComponent>('accountsOptionsHub');
  private readonly nameSheet = viewChild.required(AccountNameSheetComponent);

  /** Whether the customer can take over standing orders from the merged bank. */
  readonly tundraStandingStepEnabled = input(false);
  /** By account number, whether that was done. */
  readonly accountsStandingDone = input<Readonly<Record<string, boolean>>>();

  /**
   * Undefined until the facade has emitted a first value, as is each signal made by toSignal here.
   */
  protected readonly list = toSignal(this.accountsFacade.getAccountsFound().current$);
  protected readonly failure = toSignal(this.accountsFacade.getAccountsFound().currentError$);
  protected readonly isLoading = toSignal(this.accountsFacade.loader);
  /** After a failed reload the balances stand again, below a word about their age. */
  protected readonly isUpdating = computed(() => this.accountsFacade.areOutdated() && !this.failure());
  /**
   * Stays undefined as long as there is no list, which keeps "not loaded" apart from an empty
   * array, a list without current accounts.
   */
  protected readonly accounts = computed(() => this.list()?.filter(isCurrent));
  /**
   * Takes the first gold account in the list and would pass over a second one.
   */
  protected readonly goldAccount = computed(() => this.list()?.find(isGold));
  private readonly goldTransactions = toSignal(this.goldAccountFacade.goldAccountTransactionsList.current$);
  /**
   * False both before the transactions have arrived and when the list of them is empty.
   */
  protected readonly canSellNow = computed(() => !!this.goldTransactions()?.length);

  /**
   * One lookup answers for all the buttons. If only the transfers and cards ids come back, buyGold
   * and sellGold are false.
   */
  protected readonly buttons = computed(() => {
    const ids = this.menuOptionsFacade.getAvailableFeatures(accountCardButtons).map(({ id }) => id);
    const has = (id: (typeof ids)[number]) => ids.includes(id);
    return {
      transfers: has(Buttons.Transfers),
      cards: has(Buttons.Cards),
      buyGold: has(privateBuyGold.flowName),
      sellGold: has(sellGold.flowName),
    };
  });

  protected readonly accountName = accountName;
  /** The account whose options are open. */
  protected readonly chosen = signal<Account | undefined>(undefined);
  /**
   * True from the request to hide or show a balance until its answer, its failure or the end of
   * the component.
   */
  protected readonly isChangingBalance = signal(false);
  /**
   * Swaps in the "show" entry at the position of the "hide" entry, so the order of the options
   * stays the same. With no account chosen, the plain table is used.
   */
  protected readonly chosenOptions = computed(() => {
    const options = this.chosen()?.hideBalance
      ? accountOptions.map((option) => (option.id === showBalanceOption.id ? showBalanceOption : option))
      : accountOptions;
    return this.menuOptionsFacade.getAvailableFeatures(options);
  });

  constructor() {
    // A computed passes on only a changed value. A reload that brings new account objects with the
    // same gold id therefore does not run the effect again.
    const goldId = computed(() => this.goldAccount()?.id);
    effect(() => {
      const id = goldId();
      // Without untracked, signals read while the request is being made would become dependencies
      // of the effect and could set off further requests.
      if (id !== undefined) untracked(() => this.goldAccountFacade.getGoldAccountTransactionsList(id));
    });
  }

  /**
   * Reloads the list and, where needed, the gold transactions. The effect in the constructor stays
   * quiet for an unchanged id, hence the direct call here. The id comes from the list as it stands
   * when the reload is requested, and an empty transaction list is asked for again too.
   */
  reload(): void {
    this.accountsFacade.reloadAccounts();
    // Without the gold account's transactions nothing can be sold, so a failed load gets another try.
    const goldId = this.goldAccount()?.id;
    if (goldId !== undefined && !this.canSellNow()) this.goldAccountFacade.getGoldAccountTransactionsList(goldId);
  }

  /**
   * The call inside goes to the imported function of the same name, not back to this method. With
   * the step disabled it is not reached.
   */
  protected hasOpenStandingOrders(account: Account): boolean {
    return this.tundraStandingStepEnabled() && hasOpenStandingOrders(account, this.accountsStandingDone());
  }

  protected goToDetails(account: Account): void {
    this.goWith(account, isGold(account) ? privateGoldAccount.flowName : privateAccounts.flowName);
  }
  protected openTransfersFlow(account: Account): void {
    this.goWith(account, privateTransfers.flowName);
  }
  protected goToCardsList(account: Account): void {
    this.goWith(account, privateActivateDebitCard.flowName);
  }
  protected buyGold(account: Account): void {
    this.goWith(account, privateBuyGold.flowName);
  }
  protected sellGold(account: Account): void {
    this.goWith(account, sellGold.flowName);
  }
  /**
   * The flag is set before the event goes out, so it already holds when the accounts flow starts.
   */
  protected toActivateTundraStandingOrders(account: Account): void {
    this.oldOrders.isStandingOrderTab = true;
    this.goWith(account, privateAccounts.flowName);
  }

  /**
   * The account is set before the hub opens, so that the options fit it. It stays set after the
   * hub has closed.
   */
  protected openAccountsOptionsHub(account: Account): void {
    this.chosen.set(account);
    this.optionsHub().openHub();
  }

  protected onNavigate(optionId: string): void {
    const account = this.chosen();
    if (!account) return;
    // A list that arrived meanwhile has selected the primary account.
    this.accountsFacade.selectedAccount = account;
    // Leaves early with the hub still open. toggleBalance closes it once the change has succeeded,
    // whereas the other options close it at once.
    if (optionId === HubOptions.HideBalance) return this.toggleBalance(account);
    this.optionsHub().closeHub();
    if (optionId === Buttons.Transfers) this.openTransfersFlow(account);
    if (optionId === Buttons.Cards) this.goToCardsList(account);
    if (optionId === HubOptions.EditName) this.nameSheet().open();
    if (optionId === HubOptions.CopyDetails) this.copyDetails(account);
  }

  /**
   * Selection comes before the event, because the event does not say which account is meant. A
   * gold account is stored on both facades.
   */
  private goWith(account: Account, flowName: string): void {
    if (isGold(account)) this.goldAccountFacade.selectedGoldAccount = account;
    this.accountsFacade.selectedAccount = account;
    this.activeFlow.sendEvent({ name: flowName });
  }

  /**
   * Asks for the opposite of the present state: true becomes false, and a missing value becomes
   * true, which hides the balance. The request names no account; onNavigate has selected it just
   * before.
   */
  private toggleBalance({ hideBalance }: Account): void {
    this.accountsFacade.updateVisibilityBalance(!hideBalance);
    const { valueNotNull$, errorNotNull$ } = this.accountsFacade.updateVisibilityResponse;
    this.isChangingBalance.set(true);
    // Ends with the first value, an error or the destruction of the component, and finalize clears
    // the flag in each case. After an error the subscriber is not called, so the hub stays open
    // and nothing is reloaded.
    valueNotNull$
      .pipe(
        take(1),
        takeUntil(errorNotNull$),
        takeUntilDestroyed(this.destroyRef),
        finalize(() => this.isChangingBalance.set(false)),
      )
      .subscribe(() => {
        this.optionsHub().closeHub();
        this.reload();
      });
  }

  /**
   * Joins the name and the grouped number, leaving out whichever is empty: "Trip" and "1234567890"
   * give "Trip: 1234 5678 90". The lookahead in inGroups adds a space only if more digits follow,
   * so "12345678" ends without one.
   */
  private copyDetails({ nickName, number = '' }: Account): void {
    void this.copy([nickName, inGroups(number)].filter(Boolean).join(': '));
  }
}

/** Four digits at a time, as people read a number out. */
const inGroups = (number: string): string => number.replace(/(.{4})(?=.)/g, '$1 ');
