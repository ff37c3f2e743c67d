import { computed, inject, Injectable, type OnDestroy, signal } from '@angular/core';
import { EMPTY, expand, map, type Observable, Subscription, tap } from 'rxjs';

import type { AccountTransaction } from '#api/records/accounts/transactions';
import type { StandingOrders } from '#api/records/transfers/standing-orders';
import { constants } from '#core/records/constants';
import { loaded } from '#core/records/load-into';

import { StandingOrdersFacade } from '../../standing-orders.facade';
import { TransactionsFacade } from '../../transactions.facade';
import type { TransactionFilters } from '../../transactions-query';
import { findStandingOrders, findTransactions } from './find-rows';

/** The tabs of an account: posted transactions, those that the customer has bookmarked, and standing orders. */
export const AccountFilterType = constants('ALL', 'IN', 'OUT', 'SAVED', 'SCHEDULED');
export type AccountFilterType = keyof typeof AccountFilterType;

/** The rows of an account's tabs: their pages, the filter, the search among them and the bookmarks. */
@Injectable()
export class TransactionList implements OnDestroy {
  private readonly standingOrdersFacade = inject(StandingOrdersFacade);
  private readonly transactionsFacade = inject(TransactionsFacade);
  private accountId = 0;
  private loading = Subscription.EMPTY;
  private marking = Subscription.EMPTY;

  // Everything that has come, in its order. The search narrows what is shown, never these.
  private readonly unalteredTransactions = signal<readonly AccountTransaction[]>([]);
  private readonly single = signal<AccountTransaction | undefined>(undefined);
  private readonly allTransactions = computed(() => {
    const [rows, single] = [this.unalteredTransactions(), this.single()];
    const isThere = !single || rows.some(isSame(single));
    return isThere ? rows : [...rows, single];
  });
  private readonly unalteredScheduledTransactions = signal<readonly StandingOrders[]>([]);
  private readonly savedByKey = signal<ReadonlyMap<string, boolean>>(new Map());

  readonly inOut = signal<AccountFilterType>(AccountFilterType.ALL);
  /** The filter in use. */
  readonly customFilters = signal<TransactionFilters>({});
  readonly searchText = signal('');
  readonly isLoadingTheTransactions = signal(true);
  readonly hasFailed = signal(false);
  /** Whether the bank has more rows than these. */
  readonly hasMore = signal(true);

  /** Only posted transactions can be filtered. */
  readonly showFilter = computed(() => isPosted(this.inOut()));
  readonly isFiltered = computed(() => Object.values(this.customFilters()).some(isGiven));
  /** The beneficiary alone does not mark the filter. */
  readonly showRedDot = computed(() => {
    const { beneficiaryId: _, ...marking } = this.customFilters();
    return Object.values(marking).some(isGiven);
  });
  readonly transactions = computed(() => findTransactions(this.allTransactions(), this.searchText()));
  readonly scheduledTransactions = computed(() =>
    findStandingOrders(this.unalteredScheduledTransactions(), this.searchText()),
  );
  /** Standing orders of the merged bank that wait for the customer. The search leaves them alone. */
  readonly inactiveScheduledTransactions = signal<readonly StandingOrders[]>([]);

  /** Shows an account from the beginning. */
  open(accountId: number): void {
    this.accountId = accountId;
    this.startAnew();
  }

  filterBy(tab: AccountFilterType): void {
    if (tab === this.inOut()) return;
    this.inOut.set(tab);
    if (!this.showFilter()) this.customFilters.set({});
    this.startAnew();
  }

  applyFilters(filters: TransactionFilters): void {
    this.customFilters.set(filters);
    this.startAnew();
  }

  /** The customer has come to the end of the rows. A search looks among those that are there and asks for none. */
  loadMore(): void {
    if (!this.searchText().trim()) this.getTransactions();
  }

  /** Loads what comes next, or what has failed before. One load at a time: a second one would ask for the same page. */
  getTransactions(): void {
    if (!this.loading.closed || this.transactionsFacade.isLimitReached) return;
    let hasCome = false;
    const end = () => {
      this.hasFailed.set(!hasCome);
      this.hasMore.set(!this.transactionsFacade.isLimitReached);
      this.isLoadingTheTransactions.set(false);
    };
    this.hasFailed.set(false);
    this.isLoadingTheTransactions.set(true);
    this.loading = this.loadTab().subscribe({
      next: () => (hasCome = true),
      error: (error) => {
        end();
        throw error; // on to the app's error handler, which tells the customer
      },
      complete: end,
    });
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
    this.unalteredTransactions.update((rows) => rows.filter((row) => this.isSaved(row)));
  }

  /**
   * Shows a transaction that was loaded alone below the others, until it comes in its place.
   * Answers the one in the list.
   */
  include(transaction: AccountTransaction): AccountTransaction {
    this.single.set(transaction);
    return this.allTransactions().find(isSame(transaction)) ?? transaction;
  }

  ngOnDestroy(): void {
    this.loading.unsubscribe();
    this.marking.unsubscribe();
  }

  /** An answer for the list before must not touch the new one. */
  private startAnew(): void {
    this.ngOnDestroy();
    this.transactionsFacade.restartPaging();
    this.standingOrdersFacade.cancelLoad();
    this.unalteredTransactions.set([]);
    this.single.set(undefined);
    this.unalteredScheduledTransactions.set([]);
    this.inactiveScheduledTransactions.set([]);
    this.hasMore.set(true);
    this.getTransactions();
  }

  private loadTab(): Observable<unknown> {
    switch (this.inOut()) {
      case AccountFilterType.SAVED:
        return this.loadSaved();
      case AccountFilterType.SCHEDULED:
        return this.loadScheduled();
      default:
        return this.loadPage().pipe(
          // The end of the list can only be reached again once there are new rows.
          expand((added) => (added || this.transactionsFacade.isLimitReached ? EMPTY : this.loadPage())),
        );
    }
  }

  /** Answers how many rows are new. */
  private loadPage(): Observable<number> {
    return this.transactionsFacade.getTransactions(this.accountId, this.inOut(), this.customFilters()).pipe(
      map((page) => {
        const added = this.append(page);
        if (added) this.loadBookmarks();
        return added;
      }),
    );
  }

  /** Rows show without their bookmarks until these come, and for good when they do not. */
  private loadBookmarks(): void {
    this.marking.unsubscribe();
    this.transactionsFacade.getSavedTransactions(`${this.accountId}`);
    this.marking = loaded(this.transactionsFacade.savedTransactions).subscribe((saved) => this.markSaved(saved));
  }

  private loadSaved(): Observable<unknown> {
    this.transactionsFacade.getSavedTransactions(`${this.accountId}`);
    return loaded(this.transactionsFacade.savedTransactions).pipe(
      tap((saved) => {
        this.transactionsFacade.isLimitReached = true; // they come all at once
        this.markSaved(saved);
        this.append(saved.filter((transaction) => this.isSaved(transaction)));
      }),
    );
  }

  private loadScheduled(): Observable<unknown> {
    const { activeScheduledTransactions, inactiveScheduledTransactions } = this.standingOrdersFacade;
    this.standingOrdersFacade.getActiveScheduledTransactions(this.accountId);
    return loaded(activeScheduledTransactions).pipe(
      tap((active) => {
        this.transactionsFacade.isLimitReached = true; // they come all at once
        this.unalteredScheduledTransactions.set(active);
        this.inactiveScheduledTransactions.set(inactiveScheduledTransactions.value ?? []);
      }),
    );
  }

  /** A transaction that was booked meanwhile moves the last rows of a page to the next one: they stay where they are. */
  private append(page: readonly AccountTransaction[]): number {
    const known = new Set(this.unalteredTransactions().map(keyOf));
    const added = page.filter((transaction) => transaction.id === undefined || !known.has(keyOf(transaction)));
    if (added.length) this.unalteredTransactions.update((rows) => [...rows, ...added]);
    return added.length;
  }

  /** What the customer did to a bookmark meanwhile counts more than a list that was asked for before. */
  private markSaved(saved: readonly AccountTransaction[]): void {
    const marks = saved.map((transaction) => [keyOf(transaction), true] as const);
    this.savedByKey.update((known) => new Map([...marks, ...known]));
  }
}

const isSame =
  ({ nextRecordId }: AccountTransaction) =>
  (other: AccountTransaction): boolean =>
    other.nextRecordId === nextRecordId;

/** What makes two records the same transaction. */
const keyOf = ({ id, journalId, transactionCode, postingDate, postingTime }: AccountTransaction): string =>
  [id, journalId, transactionCode, postingDate, postingTime].join();

const isGiven = (value: unknown): boolean => value !== undefined && value !== null && value !== '';

const isPosted = (tab: AccountFilterType): boolean =>
  tab !== AccountFilterType.SAVED && tab !== AccountFilterType.SCHEDULED;
