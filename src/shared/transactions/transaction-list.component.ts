import { ChangeDetectionStrategy, Component, computed, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import type { Amount } from '#api/records/common/amount';
import { DayNamePipe, MonthNamePipe } from '#core/ui/day-name.pipe';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiListModule } from '#kit/display/list/list.component';

import { MissingContentComponent } from '../results/missing-content.component';
import type { LongList } from './long-list';
import { RowsSkeletonComponent } from './rows-skeleton.component';
import { type Direction, TransactionRowComponent } from './transaction-row.component';

/** What a record shows as a row. */
export interface TransactionLine {
  readonly title?: string;
  readonly subtitle?: string;
  readonly amount?: Amount;
  /** The key of a small line below the amount. */
  readonly amountNote?: string;
  /** By default the sign of the amount says whether money came or went. */
  readonly direction?: Direction;
  /** An ISO date; rows of one day, or month, stand below one heading. */
  readonly date?: string;
  readonly isSaved?: boolean;
  /** In place of the arrow for money that came or went. */
  readonly icon?: string;
  readonly testId?: string;
}

/** The text keys of what stands in the place of missing rows. */
export interface MissingRows {
  readonly title: string;
  readonly text?: string;
}

const missingRows = {
  none: { title: 'components.transactions.none', text: 'components.transactions.none_text' },
  failed: { title: 'private.accounts.rows.failed.title', text: 'private.accounts.rows.failed.text' },
  notFound: { title: 'private.accounts.rows.not_found.title', text: 'private.accounts.rows.not_found.text' },
  filteredOut: { title: 'private.accounts.rows.filtered_out.title', text: 'private.accounts.rows.filtered_out.text' },
} satisfies Record<string, MissingRows>;

/** The rows of a `LongList` with endless scrolling, or why there are none. Content inside stands below the rows. */
@Component({
  selector: 'app-transaction-list',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    DayNamePipe,
    MissingContentComponent,
    MonthNamePipe,
    QuiButtonModule,
    QuiListModule,
    RowsSkeletonComponent,
    TransactionRowComponent,
    TranslatePipe,
  ],
  templateUrl: './transaction-list.component.html',
  styleUrl: './transaction-list.component.scss',
})
export class TransactionListComponent<Row> {
  readonly list = input.required<LongList<Row>>();
  /** It may read signals, such as the bookmarks. */
  readonly lineOf = input.required<(row: Row) => TransactionLine>();
  readonly groupBy = input<'day' | 'month'>('day');
  /** What an empty list says; `null` where the content inside has rows of its own. */
  readonly empty = input<MissingRows | null>(missingRows.none);
  /** An empty list then blames the filter. */
  readonly isFiltered = input(false);

  readonly open = output<Row>();

  protected readonly missing = computed((): MissingRows | null => {
    const list = this.list();
    if (list.rows().length > 0) return null;
    if (list.failed()) return missingRows.failed;
    if (!this.empty()) return null;
    if (list.searchText().trim()) return missingRows.notFound;
    return this.isFiltered() ? missingRows.filteredOut : this.empty();
  });

  protected startsGroup({ date }: TransactionLine, index: number): boolean {
    const above = this.list().rows()[index - 1];
    const length = this.groupBy() === 'day' ? 'YYYY-MM-DD'.length : 'YYYY-MM'.length;
    return !!date && (!above || this.lineOf()(above).date?.slice(0, length) !== date.slice(0, length));
  }
}
