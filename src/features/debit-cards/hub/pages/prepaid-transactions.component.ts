/*
 * Shows a prepaid card's transactions in three tabs, with a search box, a filter sheet and a
 * detail sheet. One `LongList` is shared by the search box, the list view and the detail sheet.
 * Its `load` callback reads the card, tab and filter signals when a page is asked for, so a change
 * of tab or filter must be set first and the list restarted afterwards. Saved rows come from the
 * bookmarks, completed and pending ones from the facade, and the same bookmarks decide which rows
 * carry the saved mark.
 */
import { ChangeDetectionStrategy, Component, inject, input, type OnInit, signal, viewChild } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { CardBookmarks } from '#shared/cards/transactions/card-bookmarks';
import { CardFilterSheetComponent } from '#shared/cards/transactions/card-filter-sheet.component';
import {
  type CardTransaction,
  type CardTransactionFilter,
  factsOfTransaction,
  lineOfTransaction,
} from '#shared/cards/transactions/card-transaction';
import { CardTransactionSheetComponent } from '#shared/cards/transactions/card-transaction-sheet.component';
import { CardTransactionsFacade } from '#shared/cards/transactions/card-transactions.facade';
import { type Chip, ChipsComponent } from '#shared/pickers/chips.component';
import { allRows, LongList, type RowsPage } from '#shared/transactions/long-list';
import { type TransactionLine, TransactionListComponent } from '#shared/transactions/transaction-list.component';
import { TransactionSearchComponent } from '#shared/transactions/transaction-search.component';
import { Wording } from '#shared/wording/wording';

type Tab = 'COMPLETED' | 'PENDING' | 'SAVED';

const tabs: readonly Chip<Tab>[] = [
  { id: 'COMPLETED', text: 'private.debitCard.common.buttons.completed' },
  { id: 'PENDING', text: 'private.debitCard.common.buttons.pending' },
  { id: 'SAVED', text: 'private.debitCard.common.buttons.saved' },
];

/** What was paid with a prepaid card: completed, pending and saved, with search and filter. */
@Component({
  selector: 'app-prepaid-transactions',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    CardFilterSheetComponent,
    CardTransactionSheetComponent,
    ChipsComponent,
    TransactionListComponent,
    TransactionSearchComponent,
  ],
  template: `
    <app-chips testPrefix="prepaid-tab-" [chips]="tabs" [selected]="tab()" (selectedChange)="show($event)" />
    <app-transaction-search
      testPrefix="prepaid-"
      [canFilter]="tab() !== 'SAVED'"
      [isFiltered]="!!filter()"
      [(text)]="list.searchText"
      (filter)="filterSheet().open()"
    />
    <app-transaction-list
      groupBy="month"
      [list]="list"
      [lineOf]="lineOf"
      [isFiltered]="!!filter()"
      (open)="sheet.open($event)"
    />
    <app-card-filter-sheet (applied)="narrow($event)" />
    <app-card-transaction-sheet
      #sheet
      [cardId]="cardId()"
      [transactions]="list.rows()"
      [bookmarks]="bookmarks"
      (closed)="dropUnsaved()"
    />
  `,
  styles: ':host { display: flex; flex-direction: column; gap: var(--space-3); }',
})
export class PrepaidTransactionsComponent implements OnInit {
  private readonly facade = inject(CardTransactionsFacade);
  private readonly wording = inject(Wording);
  protected readonly filterSheet = viewChild.required(CardFilterSheetComponent);

  readonly cardId = input.required<number>();

  protected readonly tabs = tabs;
  protected readonly tab = signal<Tab>('COMPLETED');
  protected readonly filter = signal<CardTransactionFilter | undefined>(undefined);
  /**
   * Takes the input signal itself, not its value, because a required input can't be read yet while
   * fields are initialised.
   */
  protected readonly bookmarks = new CardBookmarks(this.cardId);
  /**
   * An arrow function in a field, since the template hands it to the list without its object and
   * it still needs `this`. `isSaved` comes after the spread so that the bookmarks have the last
   * word on it.
   */
  protected readonly lineOf = (transaction: CardTransaction): TransactionLine => ({
    ...lineOfTransaction(transaction, this.wording),
    isSaved: this.bookmarks.has(transaction),
  });
  protected readonly list = new LongList<CardTransaction>({
    load: (page) => this.getPage(page),
    keyOf: (transaction) => factsOfTransaction(transaction).key,
    // Search looks at the texts as the row shows them, so an amount is matched in its displayed
    // form. A transaction without an amount gives undefined in that place.
    textsOf: (transaction) => {
      const { title, subtitle, amount, date } = this.lineOf(transaction);
      return [title, subtitle, date, amount?.display];
    },
  });

  /**
   * Loading waits for this hook because `getPage()` reads `cardId`, which has no value in the
   * constructor.
   */
  ngOnInit(): void {
    this.list.restart();
    this.bookmarks.load();
  }

  /**
   * The tab is set before `narrow()`, which restarts the list; the other way round, the first page
   * could still be asked for under the old tab. A filter doesn't carry over to the next tab.
   */
  protected show(tab: Tab): void {
    this.tab.set(tab);
    this.filterSheet().clear();
    this.narrow(undefined);
  }

  protected narrow(filter: CardTransactionFilter | undefined): void {
    this.filter.set(filter);
    this.list.restart();
  }

  /** A row stays while its sheet is open, so that a slip of the finger can be undone. */
  protected dropUnsaved(): void {
    // Only the saved tab loses rows here. In the other tabs a transaction stays listed whether or
    // not it is bookmarked.
    if (this.tab() === 'SAVED') this.list.update((rows) => rows.filter((row) => this.bookmarks.has(row)));
  }

  private getPage(page: number): Observable<RowsPage<CardTransaction>> {
    const [cardId, tab, filter] = [this.cardId(), this.tab(), this.filter()];
    // The saved tab is decided before the filter, which therefore never applies to it. Neither
    // this branch nor the search passes `page` on; only the two plain lists are asked for page by
    // page.
    if (tab === 'SAVED') return this.bookmarks.getSaved().pipe(map(allRows));
    if (filter) return this.facade.search(cardId, tab, filter);
    return tab === 'PENDING'
      ? this.facade.getCreditCardPendingTransactions(cardId, page)
      : this.facade.getCreditCardTransactions(cardId, page);
  }
}
