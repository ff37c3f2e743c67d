import { defer, EMPTY, finalize, map, type Observable } from 'rxjs';

import type { PagedResult, PageLinks } from '../http/pagination-util';

/** A list that grows page by page. */
export class PagedList<T, Raw = T> {
  /** The links of the page that came last. */
  pagination: PageLinks<Raw[]>;
  /** All items so far. */
  items: T[];
  /** Whether a page is on its way. */
  havePendingRequest = false;

  constructor(
    { pagination, items }: PagedResult<Raw[]>,
    private readonly parser: (item: Raw) => T = (item) => item as unknown as T,
  ) {
    this.pagination = pagination;
    this.items = this.parsed(items);
  }

  get haveMorePages(): boolean {
    return !!this.pagination.next;
  }

  /** Fetches the next page and gives the whole list; ends at once when there is none or one is on its way. */
  next(): Observable<T[]> {
    return defer(() => {
      if (!this.pagination.next || this.havePendingRequest) return EMPTY;
      this.havePendingRequest = true;
      return this.pagination.next().pipe(
        map(({ pagination, items }) => {
          this.pagination = pagination;
          return (this.items = [...this.items, ...this.parsed(items)]);
        }),
        finalize(() => (this.havePendingRequest = false)),
      );
    });
  }

  private parsed(items: Raw[] = []): T[] {
    return items.map((item) => this.parser(item));
  }
}
