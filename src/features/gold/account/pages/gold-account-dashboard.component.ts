/*
 * Shows the gold balance, its worth and the latest transactions, and starts the gold flows.
 * Loading the details opens the gold account first, then restarts the transaction list and, with a
 * linked account, the rate. The fetched transactions are kept in a field, so that the tabs filter
 * them without another request. A note saved in the details sheet comes back through replace(),
 * which updates both that field and the visible list.
 */
import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { map, type Observable, of, switchMap, tap } from 'rxjs';

import type { AccountTransaction } from '#api/records/accounts/transactions';
import { ActiveFlow } from '#core/flows/active-flow';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { AmountComponent } from '#shared/money/amount.component';
import { amountOf } from '#shared/money/money';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { type Chip, ChipsComponent } from '#shared/pickers/chips.component';
import { allRows, LongList } from '#shared/transactions/long-list';
import { type TransactionLine, TransactionListComponent } from '#shared/transactions/transaction-list.component';
import { TransactionSearchComponent } from '#shared/transactions/transaction-search.component';
import { Wording } from '#shared/wording/wording';
import { MoneyPipe } from '#shared/wording/wording.pipes';

import { privateBuyGold } from '../../gold.flow-names';
import { goldOptions } from '../../gold.options';
import { GoldAccountFacade } from '../../gold-account.facade';
import { openedGold } from '../../opened-gold';
import { AccountGoldDetailsComponent } from './account-gold-details.component';
import { GoldTransactionDetailsComponent } from './gold-transaction-details.component';

/** The bank's code for gold that was handed out at a branch. */
const COLLECTED = '1045';

/**
 * The same words end the translation keys of the tabs.
 */
type Tab = 'ALL' | 'IN' | 'OUT';

/**
 * A missing amount counts as zero, and zero isn't incoming. An amount of 5 thus belongs to IN,
 * while -5, 0 and a missing one belong to OUT.
 */
const isIncoming = ({ amount }: AccountTransaction) => (amount?.value ?? 0) > 0;

/** How much gold there is, what it is worth, and what came and went. */
@Component({
  selector: 'app-gold-account-dashboard',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AccountGoldDetailsComponent,
    AmountComponent,
    ChipsComponent,
    GoldTransactionDetailsComponent,
    MoneyPipe,
    PageComponent,
    QuiButtonModule,
    QuiIconsModule,
    TransactionListComponent,
    TransactionSearchComponent,
    TranslatePipe,
  ],
  templateUrl: './gold-account-dashboard.component.html',
  styles: `
    .rate {
      color: var(--ink-600);
      font-size: var(--text-s);
    }

    .buttons {
      display: flex;
      flex-wrap: wrap;
      gap: var(--space-2);
    }
  `,
})
export class GoldAccountDashboardComponent {
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly activeFlow = inject(ActiveFlow);
  private readonly menuOptions = inject(MenuOptionsFacade);
  private readonly openGold = openedGold();
  private readonly translate = inject(TranslateService);
  private readonly wording = inject(Wording);
  protected readonly gold = inject(GoldAccountFacade);

  protected readonly tabs: Chip<Tab>[] = [
    { id: 'ALL', text: 'private.goldAccount.dashboard.filters.ALL' },
    { id: 'IN', text: 'private.goldAccount.dashboard.filters.IN' },
    { id: 'OUT', text: 'private.goldAccount.dashboard.filters.OUT' },
  ];
  /**
   * Read inside the list's load, so a change takes effect at the next restart.
   */
  protected readonly selectedFilter = signal<Tab>('ALL');
  /** The last ten, among which the tabs choose. */
  private transactions?: readonly AccountTransaction[];
  /**
   * Filters what loadTransactions yields. Under OUT, a row of 5 grams gives true === false and is
   * dropped, while one of -5 gives false === false and stays.
   */
  protected readonly list = new LongList<AccountTransaction>({
    load: () =>
      this.loadTransactions().pipe(
        map((rows) =>
          rows.filter((row) => this.selectedFilter() === 'ALL' || isIncoming(row) === (this.selectedFilter() === 'IN')),
        ),
        map(allRows),
      ),
    // Offers the date in two forms, the bank's own and the app's. Entries may be undefined where
    // the bank sent no value.
    textsOf: ({ amount, formattedProcessingDate, processingDate }) => [
      amount?.display,
      formattedProcessingDate,
      this.wording.date(processingDate),
    ],
  });

  /** Without a rate the page only lacks the value. */
  protected readonly rate = pageLoad(() => this.gold.getRates(), { isLazy: true });
  /**
   * The account has to be opened first, since its id is needed for the details and the
   * transactions are read for the selected account.
   */
  protected readonly details = pageLoad(() =>
    this.openGold().pipe(
      switchMap(({ id }) => {
        // Cleared before the restart, or the list would show the kept rows again instead of asking
        // the bank.
        this.transactions = undefined;
        this.list.restart();
        // Without a linked account the rate isn't asked for, and the value stays undefined.
        if (this.gold.linkedAccount) this.rate.retry();
        return this.accountsFacade.getAccountDetails(id);
      }),
    ),
  );
  /**
   * Zero until the details arrive, which also keeps the buttons other than buying switched off.
   */
  private readonly grams = computed(() => this.details.value()?.balance?.value ?? 0);
  /**
   * Grams times the rate, in the rate's currency: 10 grams at 250 give 2500. The check is for
   * undefined, so a rate of zero still gives an amount.
   */
  protected readonly value = computed(() => {
    const { currency, value } = this.rate.value() ?? {};
    return value === undefined ? undefined : amountOf(this.grams() * value, currency);
  });

  /**
   * Buying stays possible with no gold, while the other options need more than zero grams. The
   * test id drops the first 'Gold' from the option's id, so 'sellGold' would become 'gold-sell'.
   */
  protected readonly buttons = computed(() =>
    this.menuOptions.getAvailableFeatures(goldOptions).map((option) => ({
      ...option,
      testId: `gold-${option.id.replace('Gold', '')}`,
      isOff: option.id !== privateBuyGold.flowName && this.grams() <= 0,
    })),
  );

  /**
   * An arrow function, so that it keeps its 'this' when handed over as a value.
   */
  protected readonly lineOf = (row: AccountTransaction): TransactionLine => {
    const isCollected = row.transactionCode === COLLECTED;
    // The balance afterwards is shown for outgoing and collected gold. Other incoming rows leave
    // it out, even if the bank sent one.
    const showsBalance = row.balance && (isCollected || !isIncoming(row));
    // Without a balance to show this is falsy, and the filter below removes it along with a
    // missing note, so no stray bullet is left in the subtitle.
    const balance =
      showsBalance &&
      this.translate.instant('private.goldAccount.dashboard.balanceAfter', {
        balance: this.wording.money(row.balance) || undefined,
      });
    return {
      testId: `tx-${row.id}`,
      title: row.transactionDescription,
      subtitle: [row.transactionDescription4, balance].filter(Boolean).join(' • '),
      amount: row.amount,
      date: row.processingDate,
      icon: isCollected ? 'package' : undefined,
    };
  };

  protected transactionFilterBy(tab: Tab): void {
    this.selectedFilter.set(tab);
    // Comes after the filter is set, because the load reads it. The kept rows are reused, so
    // changing tabs costs no request once they have arrived.
    this.list.restart();
  }

  /** The bank may name no ids, so the row is found by itself. */
  protected replace({ before, after }: Record<'before' | 'after', AccountTransaction>): void {
    // Compares references, so 'before' must be the very object in the list; a copy with equal
    // fields would match nothing.
    const withNote = (rows: readonly AccountTransaction[] = []) => rows.map((row) => (row === before ? after : row));
    // The kept rows need the note too, or the next change of tab would bring back the old one.
    this.transactions = withNote(this.transactions);
    this.list.update(withNote);
  }

  /**
   * The flow's name is the event's name, by which dashboardProcess finds the flow to open.
   */
  protected open(flowName: string): void {
    this.activeFlow.sendEvent({ name: flowName });
  }

  private loadTransactions(): Observable<readonly AccountTransaction[]> {
    // An empty array counts as loaded too, so an account without transactions isn't asked about
    // again at each tab.
    if (this.transactions) return of(this.transactions);
    return this.gold
      .getTransactions(this.gold.selectedGoldAccount?.id as number)
      .pipe(tap((rows) => (this.transactions = rows)));
  }
}
