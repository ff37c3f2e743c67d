/*
 * Shows one card's transactions as a list whose source depends on the chosen chip. The mode and
 * filter signals are the shared state: filterBy and narrow write them and then restart the list,
 * which calls back into getPage, where both are read again for the page asked for. Bookmarks are
 * loaded alongside and decide how a row is marked and what the saved list holds. A purchase that
 * can be paid in instalments is marked in its row, and the convert output carries such a wish to
 * the parent.
 */
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  inject,
  input,
  type OnInit,
  output,
  signal,
} from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { map, type Observable } from 'rxjs';

import { Card } from '#api/records/credit-cards/card';
import { CompletedTransaction } from '#api/records/credit-cards/transactions';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { CardBookmarks } from '#shared/cards/transactions/card-bookmarks';
import { CardFilterSheetComponent } from '#shared/cards/transactions/card-filter-sheet.component';
import {
  type CardTransaction,
  type CardTransactionFilter,
  factsOfTransaction,
  isCompletedTransaction,
  lineOfTransaction,
} from '#shared/cards/transactions/card-transaction';
import { CardTransactionSheetComponent } from '#shared/cards/transactions/card-transaction-sheet.component';
import { CardTransactionsFacade } from '#shared/cards/transactions/card-transactions.facade';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { type Chip, ChipsComponent } from '#shared/pickers/chips.component';
import { allRows, LongList, type RowsPage } from '#shared/transactions/long-list';
import { type TransactionLine, TransactionListComponent } from '#shared/transactions/transaction-list.component';
import { TransactionSearchComponent } from '#shared/transactions/transaction-search.component';
import { Wording } from '#shared/wording/wording';

import { isPrimary } from '../../card-rules';
import { CreditCardsFacade } from '../../credit-cards.facade';
import { privateCreditCards } from '../../credit-cards.flow-names';
import { creditCardMenuOptions } from '../../credit-cards.options';
import { AddNotesComponent } from '../../parts/add-notes.component';
import { KeyChoiceComponent } from '../../parts/key-choice.component';
import { CreditCardFilterFormModel } from '../credit-card-filter-form.model';

type Mode = 'COMPLETED' | 'PENDING' | 'INSTALLMENT' | 'PRIMARY' | 'SAVED';

/**
 * The texts are translation keys, and the order here is the order of the chips.
 */
const modes: readonly Chip<Mode>[] = [
  { id: 'COMPLETED', text: 'private.creditCards.details.modes.completed' },
  { id: 'PENDING', text: 'private.creditCards.details.modes.pending' },
  { id: 'INSTALLMENT', text: 'private.creditCards.details.modes.installment' },
  { id: 'PRIMARY', text: 'private.creditCards.details.modes.primary' },
  { id: 'SAVED', text: 'private.creditCards.details.modes.saved' },
];

const statuses = [
  { key: 'PENDING', description: 'private.creditCards.form.transition_status.pending' },
  { key: 'DECLINED', description: 'private.creditCards.form.transition_status.declined' },
  { key: 'APPROVED', description: 'private.creditCards.form.transition_status.approved' },
];

/** What a credit card was used for, in five lists, with search and filter. */
@Component({
  selector: 'app-credit-card-transactions',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AddNotesComponent,
    CardFilterSheetComponent,
    CardTransactionSheetComponent,
    ChipsComponent,
    KeyChoiceComponent,
    QuiButtonModule,
    TransactionListComponent,
    TransactionSearchComponent,
    TranslatePipe,
  ],
  templateUrl: './credit-card-transactions.component.html',
  styles: ':host { display: flex; flex-direction: column; gap: var(--space-3); }',
})
export class CreditCardTransactionsComponent implements OnInit {
  private readonly creditCards = inject(CreditCardsFacade);
  private readonly facade = inject(CardTransactionsFacade);
  private readonly menuOptions = inject(MenuOptionsFacade);
  private readonly translate = inject(TranslateService);
  private readonly wording = inject(Wording);

  readonly card = input.required<Card>();

  /** The customer wants to pay this purchase in instalments. */
  readonly convert = output<CompletedTransaction>();

  protected readonly statuses = statuses;
  protected readonly isCompleted = isCompletedTransaction;
  /**
   * Kept as a signal because the bookmarks are built on it before the required card input can be
   * read.
   */
  protected readonly cardId = computed(() => this.card().id as number);
  /**
   * The PRIMARY chip is left out for a card that isn't primary, so such a card gets four chips
   * instead of five.
   */
  protected readonly modes = computed(() => modes.filter(({ id }) => id !== 'PRIMARY' || isPrimary(this.card())));
  protected readonly mode = signal<Mode>('COMPLETED');
  /**
   * These are the two modes in which getPage passes a filter on; in the other three it would have
   * no effect.
   */
  protected readonly canSearch = computed(() => this.mode() === 'COMPLETED' || this.mode() === 'PENDING');
  protected readonly form = new CreditCardFilterFormModel();
  protected readonly filter = signal<CardTransactionFilter | undefined>(undefined);
  protected readonly bookmarks = new CardBookmarks(this.cardId);
  /**
   * An arrow property, so that it keeps its this when handed on as a plain function. A line with
   * the subtitle "A" and the mark "B" reads "A • B"; without a mark, or without a subtitle, the
   * filter drops the empty part and no bullet is left over.
   */
  protected readonly lineOf = (transaction: CardTransaction): TransactionLine => {
    const line = lineOfTransaction(transaction, this.wording);
    const mark = this.canConvert(transaction) && this.translate.instant('private.creditCards.details.eligible');
    const subtitle = [line.subtitle, mark].filter(Boolean).join(' • ');
    return { ...line, subtitle, isSaved: this.bookmarks.has(transaction), testId: `cc-${line.testId}` };
  };
  /**
   * Loading goes through getPage, so a restart picks up whatever mode and filter are set at that
   * moment.
   */
  protected readonly list = new LongList<CardTransaction>({
    load: (page) => this.getPage(page),
    keyOf: (transaction) => factsOfTransaction(transaction).key,
    // The date and the amount are each given both raw and as displayed, so that either way of
    // writing them can match. A transaction without an amount gives undefined for those two texts.
    textsOf: (transaction) => {
      const { merchant, amount, date } = factsOfTransaction(transaction);
      return [merchant, date, this.wording.date(date), amount?.display, amount?.value];
    },
  });

  /**
   * The first load waits for ngOnInit because a required input throws when it is read during
   * construction, and getPage needs the card's id.
   */
  ngOnInit(): void {
    this.list.restart();
    this.bookmarks.load();
  }

  protected canConvert(transaction: CardTransaction): boolean {
    // All three must hold: the transaction is completed, its eligibility is exactly 'E', and the
    // instalment option is enabled in the menu. The type guard comes first, since it narrows the
    // transaction to the type whose eligibility is read next.
    return (
      isCompletedTransaction(transaction) &&
      transaction.paymentPlanEligibility === 'E' &&
      this.menuOptions.getEnabledFeatures(creditCardMenuOptions, privateCreditCards.events.installmentPlans)
    );
  }

  /**
   * Search text, form and filter belong to the list being left, so they are cleared with the
   * change. The mode is set before narrow, because narrow restarts the list and getPage would
   * otherwise load the old mode.
   */
  protected filterBy(mode: Mode): void {
    this.mode.set(mode);
    this.list.searchText.set('');
    this.form.resetFields();
    this.narrow(undefined);
  }

  /**
   * The filter has to be set before the restart, which reads it through getPage. Undefined means
   * no filter.
   */
  protected narrow(filter: CardTransactionFilter | undefined): void {
    this.filter.set(filter);
    this.list.restart();
  }

  /** A row stays while its sheet is open, so that a slip of the finger can be undone. */
  protected dropUnsaved(): void {
    if (this.mode() === 'SAVED') this.list.update((rows) => rows.filter((row) => this.bookmarks.has(row)));
  }

  /**
   * The order of the checks matters: the saved, instalment and primary lists return before the
   * filter is looked at, so below that point the mode is COMPLETED or PENDING, which is also what
   * search is given.
   */
  private getPage(page: number): Observable<RowsPage<CardTransaction>> {
    const [cardId, mode, filter] = [this.cardId(), this.mode(), this.filter()];
    // The saved transactions come as a whole and not by page, so the page number is not used and
    // allRows wraps them as one page.
    if (mode === 'SAVED') return this.bookmarks.getSaved().pipe(map(allRows));
    if (mode === 'INSTALLMENT') return this.creditCards.getUnderInstallmentList(cardId, page);
    if (mode === 'PRIMARY') return this.facade.getCreditCardTransactions(cardId, page, { transactionType: mode });
    if (filter) return this.facade.search(cardId, mode, filter, page);
    return mode === 'PENDING'
      ? this.facade.getCreditCardPendingTransactions(cardId, page)
      : this.facade.getCreditCardTransactions(cardId, page);
  }
}
