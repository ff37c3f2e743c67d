/*
 * Serves the screens that list an account's transactions and work on a single one. Pages,
 * bookmarks, receipts and notes go back to the caller as observables, while the details of one
 * transaction and the transaction types are loaded into stores and read through getters. Both
 * loads share one loader. The selected transaction lies in the same state, so that one screen can
 * set it and another read it.
 */
import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import {
  type AccountTransaction,
  SaveTransactionRequest,
  UpdateDetailsRequest,
} from '#api/records/accounts/transactions';
import type { KeyDescriptionResponse } from '#api/records/common/key-description';
import type { Response } from '#core/http/response';
import { askInto, loadInto } from '#core/records/load-into';
import { Loader } from '#core/records/loader';
import { FacadeStore } from '#core/records/response-store';
import { AccountsPrivateApi } from '#shared/accounts/api/accounts-private.api';
import { CustomerFacade } from '#shared/session/customer-facade';
import { pagedRows, type RowsPage } from '#shared/transactions/long-list';

import { SavedTransactionsPrivateApi } from './api/saved-transactions-private.api';
import { type TransactionFilters, transactionsQuery } from './transactions-query';

/**
 * Pages count from 0, so page 2 begins after 50 rows.
 */
const PAGE_SIZE = 25;

class TransactionsState {
  readonly transactionsDetailsResponse = new FacadeStore<AccountTransaction>();
  readonly transactionTypes = new FacadeStore<KeyDescriptionResponse[]>();
  readonly loader = new Loader();
  selectedTransaction?: AccountTransaction;
}

/** The transactions of an account: their pages, bookmarks, notes and receipts. */
@Injectable({ providedIn: 'root' })
export class TransactionsFacade extends CustomerFacade<TransactionsState> {
  private readonly accountsApi = inject(AccountsPrivateApi);
  private readonly savedTransactionsApi = inject(SavedTransactionsPrivateApi);

  constructor() {
    // The base class gets a function and not a state, so it can make a fresh one. Keep what
    // belongs to a customer in there: a field of this class would outlive it.
    super(() => new TransactionsState());
  }

  get transactionsDetailsResponse() {
    return this.state.transactionsDetailsResponse.toSecureResponse();
  }
  get transactionTypes() {
    return this.state.transactionTypes.toSecureResponse();
  }

  get selectedTransaction(): AccountTransaction | undefined {
    return this.state.selectedTransaction;
  }
  set selectedTransaction(transaction: AccountTransaction | undefined) {
    this.state.selectedTransaction = transaction;
  }

  /** One page of transactions, counted from 0. */
  getTransactions(
    id: number,
    inOut: string,
    filters: TransactionFilters,
    page: number,
  ): Observable<RowsPage<AccountTransaction>> {
    // No day is passed, so the current one counts. Without dates in the filters, a search on 9 May
    // 2024 runs from 2024-04-09 to 2024-05-09.
    const query = transactionsQuery(inOut, filters, { page, size: PAGE_SIZE });
    return this.accountsApi.getTransactionsSearchByDateById({ params: { id }, query }).pipe(map(pagedRows));
  }

  /** Loads one transaction. A failure stays in the store: the screen tells of it. */
  getTransactionsByIdAndRecordId(id: number, recordId: number): void {
    // Taken out before the call, so that the answer lands in the state that asked for it, even if
    // another has replaced it by then.
    const { transactionsDetailsResponse, loader } = this.state;
    const answer$ = this.accountsApi.getTransactionsByIdAndRecordId({ params: { id, recordId } });
    // Without an error handler RxJS would report the failure as an uncaught error.
    askInto(transactionsDetailsResponse, answer$, loader).subscribe({ error: () => undefined });
  }

  getTransactionPdf(txId: number): Observable<Blob> {
    return this.accountsApi.getTransactionsPdfByTxId({ params: { txId } });
  }

  loadTransactionTypes(): void {
    const { transactionTypes, loader } = this.state;
    loadInto(transactionTypes, this.accountsApi.getTransactionTypes(), loader);
  }

  getSavedTransactions(accountId: number): Observable<AccountTransaction[]> {
    // The account goes in the body, in the record that also carries a bookmark, here with nothing
    // but `accountId`.
    return this.savedTransactionsApi.getTransactionsSaved({ body: new SaveTransactionRequest({ accountId }) });
  }

  /** Bookmarks a transaction: status 200 means that it was saved. */
  saveTransactions(transaction: ConstructorParameters<typeof SaveTransactionRequest>[0]): Observable<Response> {
    return this.savedTransactionsApi.postTransactionsSaved({ body: new SaveTransactionRequest(transaction) });
  }

  unSaveTransactions(params: { accountId: string; nextRecordId: string }): Observable<Response> {
    return this.savedTransactionsApi.deleteTransactionsSaved({ params });
  }

  /** Stores the customer's own words for a transaction. */
  updateCustomDescription(
    id: number,
    { category, journalId, postingDate, processingDate }: AccountTransaction,
    customizedDescription: string,
  ): Observable<Response> {
    // The days go without hyphens: 2024-03-05 becomes 20240305, and a missing day stays undefined.
    // A category that is undefined is sent as null, since String would turn it into the text
    // "undefined".
    const body = new UpdateDetailsRequest({
      accountId: String(id),
      category: category === undefined ? null : String(category),
      customizedDescription,
      journalId,
      postingDate: postingDate?.replaceAll('-', ''),
      processingDate: processingDate?.replaceAll('-', ''),
    });
    return this.accountsApi.patchTransactionsUpdateDetailsById({ params: { id }, body });
  }
}
