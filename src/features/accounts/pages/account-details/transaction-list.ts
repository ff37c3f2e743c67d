import { computed, inject, Injectable, type OnDestroy, signal } from '@angular/core';
import { map, type Observable, Subscription, tap } from 'rxjs';

import type { AccountTransaction } from '#api/records/accounts/transactions';
import type { StandingOrders } from '#api/records/transfers/standing-orders';
import { constants } from '#core/records/constants';
import { allRows, LongList, type RowsPage } from '#shared/transactions/long-list';

import { StandingOrdersFacade } from '../../standing-orders.facade';
import { TransactionsFacade } from '../../transactions.facade';
import type { TransactionFilters } from '../../transactions-query';

/** The tabs of an account: posted transactions, those that the customer has bookmarked, and standing orders. */
export const AccountFilterType = constants('ALL', 'IN', 'OUT', 'SAVED', 'SCHEDULED');
export type AccountFilterType = keyof typeof AccountFilterType;

/** What feeds the lists of an account: its tabs, the filter and the bookmarks. */
@Injectable()
export class TransactionList implements OnDestroy {
  private readonly standingOrdersFacade = inject(StandingOrdersFacade);
  private readonly transactionsFacade = inject(TransactionsFacade);
  private readonly savedByKey = signal<ReadonlyMap<string, boolean>>(new Map());
  private accountId = 0;
  private marking = Subscription.EMPTY;

  readonly inOut = signal<AccountFilterType>(AccountFilterType.ALL);
  /** The filter in use. */
  readonly customFilters = signal<TransactionFilters>({});
  readonly searchText = signal('');

  readonly transactions = new LongList<AccountTransaction>({
    load: (page) => (this.inOut() === AccountFilterType.SAVED ? this.loadSaved() : this.loadPosted(page)),
    keyOf: (transaction) => (transaction.id === undefined ? undefined : keyOf(transaction)),
    textsOf: ({ transactionDescription, amount, postingDate }) => [
      transactionDescription,
      amount?.value,
      amount?.display,
      postingDate,
    ],
    searchText: this.searchText,
  });
  readonly orders = new LongList<StandingOrders>({
    load: () => this.loadOrders(),
    textsOf: ({ fromAccount, toAccount, amount, startDate }) => [
      fromAccount?.nickName,
      toAccount?.nickName,
      amount?.value,
      amount?.display,
      startDate,
    ],
    searchText: this.searchText,
  });
  /** Standing orders of the merged bank that wait for the customer. The search leaves them alone. */
  readonly inactiveOrders = signal<readonly StandingOrders[]>([]);

  /** Only posted transactions can be filtered. */
  readonly showFilter = computed(() => isPosted(this.inOut()));
  readonly isFiltered = computed(() => Object.values(this.customFilters()).some(isGiven));
  /** The beneficiary alone does not mark the filter. */
  readonly showRedDot = computed(() => {
    const { beneficiaryId: _, ...marking } = this.customFilters();
    return Object.values(marking).some(isGiven);
  });

  /** Shows an account from the beginning. */
  open(accountId: number, tab = this.inOut()): void {
    this.inOut.set(tab);
    this.accountId = accountId;
    this.restart();
  }

  filterBy(tab: AccountFilterType): void {
    if (tab === this.inOut()) return;
    this.inOut.set(tab);
    if (!this.showFilter()) this.customFilters.set({});
    this.restart();
  }

  applyFilters(filters: TransactionFilters): void {
    this.customFilters.set(filters);
    this.restart();
  }

  isSaved(transaction: AccountTransaction): boolean {
    return this.savedByKey().get(keyOf(transaction)) ?? false;
  }

  setSaved(transaction: AccountTransaction, isSaved: boolean): void {
    this.savedByKey.update((saved) => new Map([...saved, [keyOf(transaction), isSaved]]));
  }

  /** Takes out of the bookmarked rows those that no longer are. */
  dropUnsaved(): void {
    if (this.inOut() !== AccountFilterType.SAVED) return;
    this.transactions.update((rows) => rows.filter((row) => this.isSaved(row)));
  }

  /** Shows a transaction that was loaded alone, and returns the one in the list. */
  include(transaction: AccountTransaction): AccountTransaction {
    return this.transactions.include(transaction, (row) => row.nextRecordId === transaction.nextRecordId);
  }

  ngOnDestroy(): void {
    this.marking.unsubscribe();
  }

  private restart(): void {
    this.marking.unsubscribe();
    this.transactions.clear();
    this.orders.clear();
    this.inactiveOrders.set([]);
    (this.inOut() === AccountFilterType.SCHEDULED ? this.orders : this.transactions).restart();
  }

  private loadPosted(page: number): Observable<RowsPage<AccountTransaction>> {
    return this.transactionsFacade
      .getTransactions(this.accountId, this.inOut(), this.customFilters(), page)
      .pipe(tap(({ rows }) => rows.length > 0 && this.loadBookmarks()));
  }

  /** Rows show without their bookmarks until these come, and for good when they do not. */
  private loadBookmarks(): void {
    this.marking.unsubscribe();
    this.marking = this.transactionsFacade
      .getSavedTransactions(this.accountId)
      .subscribe((saved) => this.markSaved(saved));
  }

  private loadSaved(): Observable<RowsPage<AccountTransaction>> {
    return this.transactionsFacade.getSavedTransactions(this.accountId).pipe(
      tap((saved) => this.markSaved(saved)),
      map((saved) => allRows(saved.filter((transaction) => this.isSaved(transaction)))),
    );
  }

  private loadOrders(): Observable<RowsPage<StandingOrders>> {
    return this.standingOrdersFacade.getActiveScheduledTransactions(this.accountId).pipe(
      tap(({ inactive }) => this.inactiveOrders.set(inactive)),
      map(({ active }) => allRows(active)),
    );
  }

  /** What the customer did to a bookmark meanwhile counts more than a list that was requested before. */
  private markSaved(saved: readonly AccountTransaction[]): void {
    const marks = saved.map((transaction) => [keyOf(transaction), true] as const);
    this.savedByKey.update((known) => new Map([...marks, ...known]));
  }
}

/** What makes two records the same transaction. */
const keyOf = ({ id, journalId, transactionCode, postingDate, postingTime }: AccountTransaction): string =>
  [id, journalId, transactionCode, postingDate, postingTime].join();

const isGiven = (value: unknown): boolean => value !== undefined && value !== null && value !== '';

const isPosted = (tab: AccountFilterType): boolean =>
  tab !== AccountFilterType.SAVED && tab !== AccountFilterType.SCHEDULED;
