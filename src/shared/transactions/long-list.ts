import { computed, DestroyRef, ErrorHandler, inject, signal, untracked, type WritableSignal } from '@angular/core';
import { defer, EMPTY, expand, map, type Observable, Subscription, take } from 'rxjs';

import type { PagedResult } from '#core/http/pagination-util';
import { searchFor } from '#kit/forms/models/search-text';

import { isForErrorHandler } from '../page/failures';

export interface RowsPage<Row> {
  readonly rows: readonly Row[];
  readonly hasMore: boolean;
}

/** For `map`: a response with links to further pages. */
export const pagedRows = <Row>({ items = [], pagination }: PagedResult<Row[]>): RowsPage<Row> => ({
  rows: items,
  hasMore: !!pagination.next,
});
/** For `map`: a response that brings all rows at once. */
export const allRows = <Row>(rows: readonly Row[]): RowsPage<Row> => ({ rows, hasMore: false });

export interface LongListOptions<Row> {
  /** Requests a page, counted from 0, for the tab and the filter of that moment. */
  readonly load: (page: number) => Observable<RowsPage<Row>>;
  /** What identifies a row. A new booking moves rows on to the next page; with a key they show only once. */
  readonly keyOf?: (row: Row) => string | number | undefined;
  /** The words, sums and dates of a row that the search looks at. */
  readonly textsOf?: (row: Row) => readonly (string | number | null | undefined)[];
  /** For several lists below one search field. */
  readonly searchText?: WritableSignal<string>;
}

/**
 * Rows that come page by page, and the search among them. Make it in a field of a screen, show it with
 * `app-transaction-list`, and call `restart` to begin and after every change of tab or filter.
 */
export class LongList<Row> {
  private readonly errorHandler = inject(ErrorHandler);
  private readonly loadedRows = signal<readonly Row[]>([]);
  private readonly extra = signal<{ row: Row; isSame: (other: Row) => boolean } | undefined>(undefined);
  private readonly status = signal<'loading' | 'hasMore' | 'complete' | 'failed'>('loading');
  private request = Subscription.EMPTY;
  private nextPage = 0;

  readonly searchText: WritableSignal<string>;
  /** True before the first `restart`, too: nothing is known yet. */
  readonly isLoading = computed(() => this.status() === 'loading');
  readonly failed = computed(() => this.status() === 'failed');
  readonly hasMore = computed(() => this.status() !== 'complete');
  /** The rows that the search leaves. */
  readonly rows = computed(() => {
    const wanted = this.searchText().trim(); // keyboards like to add a blank after a word
    const { textsOf } = this.options;
    if (!wanted || !textsOf) return this.everyRow();
    const isWanted = searchFor(wanted);
    return this.everyRow().filter((row) => textsOf(row).some(isWanted));
  });
  private readonly everyRow = computed(() => {
    const [rows, extra] = [this.loadedRows(), this.extra()];
    return !extra || rows.some(extra.isSame) ? rows : [...rows, extra.row];
  });

  constructor(private readonly options: LongListOptions<Row>) {
    this.searchText = options.searchText ?? signal('');
    inject(DestroyRef).onDestroy(() => this.request.unsubscribe());
  }

  /** Loads the first page anew. A response for the list before is dropped. */
  restart(): void {
    this.clear();
    this.loadNextPage();
  }

  /** Empties the list and drops its request. */
  clear(): void {
    this.request.unsubscribe();
    this.nextPage = 0;
    this.loadedRows.set([]);
    this.extra.set(undefined);
    this.status.set('complete');
  }

  /** The customer has reached the last row. A search looks among the loaded rows and requests none. */
  loadMore(): void {
    if (!this.searchText().trim()) this.retry();
  }

  /** Requests the page that has failed, or the next one. */
  retry(): void {
    if (!this.isLoading() && this.hasMore()) this.loadNextPage();
  }

  /** Changes the loaded rows, for example to take out one that is no longer saved. */
  update(change: (rows: readonly Row[]) => readonly Row[]): void {
    this.loadedRows.update(change);
  }

  /** After rows were deleted at the bank, later ones have moved up to an earlier page. */
  continueAt(page: number): void {
    const wasLoading = this.isLoading();
    this.request.unsubscribe();
    this.nextPage = page;
    if (wasLoading || (this.hasMore() && page === 0)) this.loadNextPage();
  }

  /** Shows a row that was loaded alone below the others, until its page comes. Returns the one in the list. */
  include(row: Row, isSame: (other: Row) => boolean): Row {
    this.extra.set({ row, isSame });
    return this.loadedRows().find(isSame) ?? row;
  }

  private loadNextPage(): void {
    let last: RowsPage<Row> | undefined;
    const load = () =>
      defer(() => untracked(() => this.options.load(this.nextPage))).pipe(
        take(1),
        map((page) => {
          last = page;
          this.nextPage += 1;
          return untracked(() => this.append(page.rows));
        }),
      );
    this.status.set('loading');
    this.request = load()
      // The end of the list can only be reached again once there are new rows.
      .pipe(expand((added) => (added === 0 && last?.hasMore && last.rows.length > 0 ? load() : EMPTY)))
      .subscribe({
        complete: () =>
          this.status.set(!last ? 'failed' : last.hasMore && last.rows.length > 0 ? 'hasMore' : 'complete'),
        error: (failure: unknown) => {
          this.status.set('failed');
          // The list shows a failed request itself.
          if (isForErrorHandler(failure)) this.errorHandler.handleError(failure);
        },
      });
  }

  /** Returns how many of the rows are new. */
  private append(rows: readonly Row[]): number {
    const known = new Set(this.loadedRows().map((row) => this.options.keyOf?.(row)));
    known.delete(undefined);
    const added = rows.filter((row) => !known.has(this.options.keyOf?.(row)));
    if (added.length > 0) this.loadedRows.update((loaded) => [...loaded, ...added]);
    return added.length;
  }
}
