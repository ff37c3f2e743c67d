/*
 * Feeds a searchable, paged transaction list from memory. The search field writes into the list's
 * search text, and the list component draws from the same object, so that object carries all
 * shared state.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { delay, of } from 'rxjs';

import { amountOf } from '#shared/money/money';
import { LongList } from '#shared/transactions/long-list';
import { type TransactionLine, TransactionListComponent } from '#shared/transactions/transaction-list.component';
import { TransactionSearchComponent } from '#shared/transactions/transaction-search.component';

const PAGES = 3;

@Component({
  selector: 'app-shared-transactions-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [TransactionListComponent, TransactionSearchComponent],
  template: `
    <app-transaction-search [canFilter]="false" [(text)]="list.searchText" />
    <app-transaction-list [list]="list" [lineOf]="lineOf" />
  `,
})
export class SharedTransactionsExampleComponent {
  private readonly translate = inject(TranslateService);

  protected readonly list = new LongList<TransactionLine>({
    // Counts months backwards, newest first: page 0 gives 2024-03-27 with more to come, page 2
    // gives 2024-01-27 and ends the list. The fixed zero in the month suits at most nine pages.
    // The delay of 300 ms imitates a request.
    load: (page) => of({ rows: this.rowsOf(`2024-0${PAGES - page}-27`), hasMore: page < PAGES - 1 }).pipe(delay(300)),
    textsOf: ({ title, amount }) => [title, amount?.display],
  });
  /**
   * The rows are already in the form the list draws, so they pass through unchanged.
   */
  protected readonly lineOf = (line: TransactionLine) => line;

  constructor() {
    this.list.restart();
  }

  private rowsOf(date: string): TransactionLine[] {
    return [
      { date, title: this.translate.instant('playground.payment.purchase'), amount: amountOf(-212.4), isSaved: true },
      { date, title: this.translate.instant('playground.payment.salary'), amount: amountOf(18_500) },
    ];
  }
}
