/*
 * Fetches a card's transactions, their types, the saved ones and the receipts, and brings the
 * paged lists into the form of rows with a sign of whether more follow. Completed and pending
 * transactions have separate endpoints, both for the lists and for searches. Saving and unsaving
 * emit only on a status of 200, which lets a caller treat an emission as success.
 */
import { inject, Injectable } from '@angular/core';
import { filter, map, type Observable, of, switchMap } from 'rxjs';

import type { KeyDescriptionResponse } from '#api/records/common/key-description';
import type { CompletedTransaction, PendingTransaction } from '#api/records/credit-cards/transactions';

import { AccountsPrivateApi } from '../../accounts/api/accounts-private.api';
import { pagedRows, type RowsPage } from '../../transactions/long-list';
import { CardTransactionsPrivateApi } from '../api/card-transactions-private.api';
import {
  type CardTransaction,
  type CardTransactionFilter,
  isInstallmentPlan,
  isPendingTransaction,
} from './card-transaction';

/**
 * Besides the size asked for, this is what `search` measures a page against to tell whether more
 * follow.
 */
const PAGE_SIZE = 25;

/** The transactions of a credit or prepaid card, page by page for a `LongList`. It keeps nothing. */
@Injectable({ providedIn: 'root' })
export class CardTransactionsFacade {
  private readonly accountsApi = inject(AccountsPrivateApi);
  private readonly api = inject(CardTransactionsPrivateApi);

  /**
   * For a primary card, it first asks whether there are supplementary cards, because the list's
   * query has to say so. That question is repeated for each page, as no answer is kept. For
   * another level the answer is false without a request.
   */
  getCreditCardTransactions(
    cardId: number,
    page: number,
    { cardLevelType = 'PRIMARY', transactionType = 'ALL' } = {},
  ): Observable<RowsPage<CompletedTransaction>> {
    const params = { cardId };
    const hasSupplementary$ =
      cardLevelType === 'PRIMARY'
        ? this.api.getCreditHasSuplemetaryCardsByCardId({ params, query: { cardLevelType } })
        : of(false);
    return hasSupplementary$.pipe(
      switchMap((hasSuplementaryCards) => {
        const query = { page, size: PAGE_SIZE, cardLevelType, hasSuplementaryCards, transactionType };
        return this.api.getTransactionsCompletedSupplementaryByCardId({ params, query });
      }),
      map(pagedRows),
    );
  }

  getCreditCardPendingTransactions(cardId: number, page: number): Observable<RowsPage<PendingTransaction>> {
    return this.api
      .getTransactionsPendingByCardId({ params: { cardId }, query: { page, size: PAGE_SIZE } })
      .pipe(map(pagedRows));
  }

  /** Without `page`, all hits at once. */
  search(
    cardId: number,
    list: 'COMPLETED' | 'PENDING',
    filter: CardTransactionFilter,
    page?: number,
  ): Observable<RowsPage<CardTransaction>> {
    // Drops the fields that are not given, so they don't reach the query; an amount of 0 stays. In
    // this method `filter` is the argument and hides the rxjs operator of that name.
    const given = Object.entries(filter).filter(([, value]) => value !== undefined);
    // The first page may be 0, so `page` is compared with undefined. Without a page the spread of
    // false adds nothing.
    const query = { ...Object.fromEntries(given), ...(page !== undefined && { page, size: PAGE_SIZE }) };
    const options = { params: { cardId }, query };
    const hits$: Observable<CardTransaction[]> =
      list === 'PENDING'
        ? this.api.getPendingTransactionsSearchByPeriodByCardId(options)
        : this.api.getTransactionsSearchByPeriodByCardId(options);
    // The bank's answer is a bare list, so a full page is taken to mean more: 25 rows give true
    // and 24 give false. With exactly 25 hits, one further request comes back empty.
    return hits$.pipe(map((rows) => ({ rows, hasMore: page !== undefined && rows.length >= PAGE_SIZE })));
  }

  getTransactionTypes(): Observable<KeyDescriptionResponse[]> {
    return this.accountsApi.getTransactionTypes();
  }

  getCreditCardSavedTransactions(cardId: number): Observable<CompletedTransaction[]> {
    return this.api.getSavedByCardId({ params: { cardId } });
  }

  /** Emits once the bank has done it, as `unsaveTransaction` does. */
  saveTransaction(cardId: number, transaction: CompletedTransaction): Observable<unknown> {
    // Any other status completes without an emission, so the subscriber's success step doesn't
    // run.
    return this.api.postSavedByCardId({ params: { cardId }, body: transaction }).pipe(filter(isDone));
  }

  /**
   * The endpoint calls it `transactionId`, but the value is the `itemId` of the transaction.
   */
  unsaveTransaction(cardId: number, itemId: string): Observable<unknown> {
    const params = { cardId, transactionId: itemId };
    return this.api.deleteUnderinstallmentsUnsaveByCardIdAndTransactionId({ params }).pipe(filter(isDone));
  }

  /**
   * Each kind has its own endpoint and its own id: `transactionId` when pending, `itemId` for an
   * instalment plan and `transactionCode` when completed.
   */
  getReceipt(cardId: number, transaction: CardTransaction): Observable<Blob> {
    if (isPendingTransaction(transaction)) {
      const params = { cardId, transactionId: `${transaction.transactionId}` };
      return this.api.getTransactionsPendingPdfByCardIdAndTransactionId({ params });
    }
    if (isInstallmentPlan(transaction)) {
      const params = { cardId, itemId: `${transaction.itemId}` };
      return this.api.getTransactionsUnderInstallmentPdfByCardIdAndItemId({ params });
    }
    // After the two checks above, the type can only be a completed transaction. The key
    // `tansactionCode` is spelled as the API method expects it.
    const params = { cardId, tansactionCode: `${transaction.transactionCode}` };
    return this.api.getTransactionsCompletedPdfByCardIdAndTansactionCode({ params });
  }
}

/**
 * Standing below the class is fine, since it is read when a method runs and the module has been
 * evaluated by then.
 */
const isDone = ({ status }: { status: number }) => status === 200;
