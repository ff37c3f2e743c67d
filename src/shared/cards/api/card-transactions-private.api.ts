/*
 * Fetches the transactions of a card as pages, plain lists or files, and saves or unsaves single
 * ones. Each method fills in a path and a record class and leaves the request to `send` of the
 * base class. Paged answers go through `paginationUtil`, lists through `listOf`, and files through
 * the private `getFile`. Nothing is sent until the returned Observable is subscribed to, as long
 * as `send` is lazy in the manner of Angular's HTTP client.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { EligibleForInstallmentTransaction, UnderInstallmentTransaction } from '#api/records/credit-cards/installments';
import {
  CompletedTransaction,
  PendingDeclinedTransactionsRest,
  PendingTransaction,
} from '#api/records/credit-cards/transactions';
import { IWatchCompletedTransaction } from '#api/records/settings/watch';
import { type ApiCallOptions, fileOf, listOf, type PageCall } from '#core/http/json-request';
import { type PagedResult, PaginationUtil } from '#core/http/pagination-util';
import type { Response } from '#core/http/response';
import { RestApi } from '#core/http/rest-api';

type Options = ApiCallOptions;
/**
 * A page wraps its list in a `PagedResult`, so callers don't get a bare array as they do from the
 * methods with `listOf`.
 */
type Page<R> = Observable<PagedResult<R[]>>;

/** What was paid with a credit or prepaid card. */
@Injectable({ providedIn: 'root' })
export class CardTransactionsPrivateApi extends RestApi {
  private readonly paginationUtil = new PaginationUtil();
  /**
   * The methods give their paths without this part, for example
   * '/{{cardId}}/transactions/pending'.
   */
  protected readonly path = '/private/v1/cards';

  /**
   * Only a literal `true` counts as yes; null, an empty answer or the text "true" gives false. The
   * spelling in the path is what goes to the server, so it can't be changed here alone.
   */
  getCreditHasSuplemetaryCardsByCardId(options: Options): Observable<boolean> {
    return this.send('GET', '/credit/{{cardId}}/has_suplemetary_cards', options).pipe(map(({ json }) => json === true));
  }
  /**
   * `page` may be missing, and spreading undefined adds nothing. `charset` comes after it, so it
   * holds whatever the page brings. `getPagination` also gets this object and the method's own
   * name as text; a rename has to change that text too, since the compiler may not notice.
   */
  getTransactionsCompletedSupplementaryByCardId(options: Options, page?: PageCall): Page<CompletedTransaction> {
    return this.send('GET', '/{{cardId}}/transactions/completed_supplementary', options, {
      ...page,
      charset: true,
    }).pipe(
      map((answer) =>
        this.paginationUtil.getPagination(
          'array',
          answer,
          'getTransactionsCompletedSupplementaryByCardId',
          CompletedTransaction,
          options.params,
          this,
        ),
      ),
    );
  }
  /**
   * Hands `page` on as it is, without the charset setting that the supplementary calls add.
   */
  getTransactionsPendingByCardId(options: Options, page?: PageCall): Page<PendingTransaction> {
    return this.send('GET', '/{{cardId}}/transactions/pending', options, page).pipe(
      map((answer) =>
        this.paginationUtil.getPagination(
          'array',
          answer,
          'getTransactionsPendingByCardId',
          PendingTransaction,
          options.params,
          this,
        ),
      ),
    );
  }
  /**
   * Takes no `PageCall` and gives the whole list at once. The path names only the card, so the
   * period has to come in with `options`.
   */
  getTransactionsSearchByPeriodByCardId(options: Options): Observable<CompletedTransaction[]> {
    return this.send('GET', '/{{cardId}}/transactions/search_by_period', options).pipe(
      map(listOf(CompletedTransaction)),
    );
  }
  /**
   * Here `pending` stands before `transactions` in the path, the other way round from the other
   * pending calls.
   */
  getPendingTransactionsSearchByPeriodByCardId(options: Options): Observable<PendingTransaction[]> {
    return this.send('GET', '/{{cardId}}/pending/transactions/search_by_period', options).pipe(
      map(listOf(PendingTransaction)),
    );
  }
  /**
   * Saved transactions have the card id at the end of the path. `postSavedByCardId` uses the same
   * path, so the two differ only in the verb.
   */
  getSavedByCardId(options: Options): Observable<CompletedTransaction[]> {
    return this.send('GET', '/saved/{{cardId}}', options, { charset: true }).pipe(map(listOf(CompletedTransaction)));
  }
  /**
   * The answer is passed on as it came, without a record class, so the caller has to read the
   * `Response` itself.
   */
  postSavedByCardId(options: Options): Observable<Response> {
    return this.send('POST', '/saved/{{cardId}}', options, { charset: true });
  }
  /**
   * Undoes `postUnderinstallmentsSavedByCardId`, but on a path of its own that needs the
   * transaction's id beside the card's.
   */
  deleteUnderinstallmentsUnsaveByCardIdAndTransactionId(options: Options): Observable<Response> {
    return this.send('DELETE', '/underinstallments/{{cardId}}/unsave/{{transactionId}}', options, { charset: true });
  }
  /**
   * The placeholder is spelled `tansactionCode`, and the value in `options` has to go by exactly
   * that name.
   */
  getTransactionsCompletedPdfByCardIdAndTansactionCode(options: Options): Observable<Blob> {
    return this.getFile('/{{cardId}}/transactions/completed/{{tansactionCode}}/pdf', options);
  }
  /**
   * A pending transaction is named by `transactionId`, where a completed one has a code and one
   * under installment an `itemId`.
   */
  getTransactionsPendingPdfByCardIdAndTransactionId(options: Options): Observable<Blob> {
    return this.getFile('/{{cardId}}/transactions/pending/{{transactionId}}/pdf', options);
  }
  getTransactionsUnderInstallmentPdfByCardIdAndItemId(options: Options): Observable<Blob> {
    return this.getFile('/{{cardId}}/transactions/underInstallment/{{itemId}}/pdf', options);
  }

  // The bank offers these too. No screen uses them yet.
  getTransactionsCompletedByCardId(options: Options, page?: PageCall): Page<CompletedTransaction> {
    return this.send('GET', '/{{cardId}}/transactions/completed', options, page).pipe(
      map((answer) =>
        this.paginationUtil.getPagination(
          'array',
          answer,
          'getTransactionsCompletedByCardId',
          CompletedTransaction,
          options.params,
          this,
        ),
      ),
    );
  }
  /**
   * The limit of ten is part of the path; nothing is cut off on this side.
   */
  getTransactionsCompletedLastTenByCardId(options: Options): Observable<CompletedTransaction[]> {
    return this.send('GET', '/{{cardId}}/transactions/completed/last_ten', options).pipe(
      map(listOf(CompletedTransaction)),
    );
  }
  /**
   * The path of the list with '/pdf' added; the variant below ends in '/xls' in the same way.
   */
  getTransactionsCompletedLastTenPdfByCardId(options: Options): Observable<Blob> {
    return this.getFile('/{{cardId}}/transactions/completed/last_ten/pdf', options);
  }
  getTransactionsCompletedLastTenXlsByCardId(options: Options): Observable<Blob> {
    return this.getFile('/{{cardId}}/transactions/completed/last_ten/xls', options);
  }
  getTransactionsCompletedExportListByCardId(options: Options): Observable<Blob> {
    return this.getFile('/{{cardId}}/transactions/completed/export_list', options);
  }
  /**
   * Reads the answer into a record of its own, so the result can't stand in for a list of
   * `CompletedTransaction`.
   */
  getTransactionsCompletedIwatchByCardId(options: Options): Observable<IWatchCompletedTransaction[]> {
    return this.send('GET', '/{{cardId}}/transactions/completed/iwatch', options).pipe(
      map(listOf(IWatchCompletedTransaction)),
    );
  }
  getTransactionsPendingSupplementaryByCardId(options: Options, page?: PageCall): Page<PendingTransaction> {
    return this.send('GET', '/{{cardId}}/transactions/pending_supplementary', options, { ...page, charset: true }).pipe(
      map((answer) =>
        this.paginationUtil.getPagination(
          'array',
          answer,
          'getTransactionsPendingSupplementaryByCardId',
          PendingTransaction,
          options.params,
          this,
        ),
      ),
    );
  }
  /**
   * Asks for 'single' where the other paged calls ask for 'array': the page holds one
   * `PendingDeclinedTransactionsRest` and not a list of records. That is why the return type is
   * written out instead of using `Page`.
   */
  getTransactionsPendingDeclinedSupplementaryByCardId(
    options: Options,
    page?: PageCall,
  ): Observable<PagedResult<PendingDeclinedTransactionsRest>> {
    return this.send('GET', '/{{cardId}}/transactions/pending_declined_supplementary', options, {
      ...page,
      charset: true,
    }).pipe(
      map((answer) =>
        this.paginationUtil.getPagination(
          'single',
          answer,
          'getTransactionsPendingDeclinedSupplementaryByCardId',
          PendingDeclinedTransactionsRest,
          options.params,
          this,
        ),
      ),
    );
  }
  /**
   * A plain list like the completed one, but of `PendingTransaction`; the files below add '/pdf'
   * and '/xls' to this path.
   */
  getTransactionsPendingLastTenByCardId(options: Options): Observable<PendingTransaction[]> {
    return this.send('GET', '/{{cardId}}/transactions/pending/last_ten', options).pipe(map(listOf(PendingTransaction)));
  }
  getTransactionsPendingLastTenPdfByCardId(options: Options): Observable<Blob> {
    return this.getFile('/{{cardId}}/transactions/pending/last_ten/pdf', options);
  }
  getTransactionsPendingLastTenXlsByCardId(options: Options): Observable<Blob> {
    return this.getFile('/{{cardId}}/transactions/pending/last_ten/xls', options);
  }
  getTransactionsPendingExportListByCardId(options: Options): Observable<Blob> {
    return this.getFile('/{{cardId}}/transactions/pending/export_list', options);
  }
  /**
   * The one public method here that can be called without options. Its path has no card in it, so
   * whatever tells the server what to print has to come with `options`.
   */
  getTransactionPendingPdf(options?: Options): Observable<Blob> {
    return this.getFile('/transaction/pending/pdf', options);
  }
  /**
   * These records have a class of their own, apart from the `UnderInstallmentTransaction` used for
   * purchases already under installment.
   */
  getTransactionsEligibleForInstallmentLastTenByCardId(
    options: Options,
  ): Observable<EligibleForInstallmentTransaction[]> {
    return this.send('GET', '/{{cardId}}/transactions/eligibleForInstallment/last_ten', options).pipe(
      map(listOf(EligibleForInstallmentTransaction)),
    );
  }
  getTransactionsEligibleForInstallmentLastTenPdfByCardId(options: Options): Observable<Blob> {
    return this.getFile('/{{cardId}}/transactions/eligibleForInstallment/last_ten/pdf', options);
  }
  getTransactionsEligibleForInstallmentLastTenXlsByCardId(options: Options): Observable<Blob> {
    return this.getFile('/{{cardId}}/transactions/eligibleForInstallment/last_ten/xls', options);
  }
  /**
   * Needs both ids: the card's and that of the single item.
   */
  getTransactionsEligibleForInstallmentPdfByCardIdAndItemId(options: Options): Observable<Blob> {
    return this.getFile('/{{cardId}}/transactions/eligibleForInstallment/{{itemId}}/pdf', options);
  }
  /**
   * Mirrors the eligible calls above with another path segment and record class.
   */
  getTransactionsUnderInstallmentLastTenByCardId(options: Options): Observable<UnderInstallmentTransaction[]> {
    return this.send('GET', '/{{cardId}}/transactions/underInstallment/last_ten', options).pipe(
      map(listOf(UnderInstallmentTransaction)),
    );
  }
  getTransactionsUnderInstallmentLastTenPdfByCardId(options: Options): Observable<Blob> {
    return this.getFile('/{{cardId}}/transactions/underInstallment/last_ten/pdf', options);
  }
  getTransactionsUnderInstallmentLastTenXlsByCardId(options: Options): Observable<Blob> {
    return this.getFile('/{{cardId}}/transactions/underInstallment/last_ten/xls', options);
  }
  getTransactionsUnderInstallmentExportListByCardId(options: Options): Observable<Blob> {
    return this.getFile('/{{cardId}}/transactions/underInstallment/export_list', options);
  }
  /**
   * Saved pending transactions have a path of their own, so `getSavedByCardId` doesn't read from
   * it.
   */
  getPendingSavedByCardId(options: Options): Observable<PendingTransaction[]> {
    return this.send('GET', '/pending/saved/{{cardId}}', options, { charset: true }).pipe(
      map(listOf(PendingTransaction)),
    );
  }
  /**
   * Writes to the path that `getPendingSavedByCardId` reads, so a list fetched earlier doesn't
   * show the change until it is fetched again.
   */
  postPendingSavedByCardId(options: Options): Observable<Response> {
    return this.send('POST', '/pending/saved/{{cardId}}', options, { charset: true });
  }
  /**
   * Reads what `postUnderinstallmentsSavedByCardId` writes; only the removal has a different path.
   */
  getUnderinstallmentsSavedByCardId(options: Options): Observable<UnderInstallmentTransaction[]> {
    return this.send('GET', '/underinstallments/saved/{{cardId}}', options, { charset: true }).pipe(
      map(listOf(UnderInstallmentTransaction)),
    );
  }
  postUnderinstallmentsSavedByCardId(options: Options): Observable<Response> {
    return this.send('POST', '/underinstallments/saved/{{cardId}}', options, { charset: true });
  }

  /**
   * Every file of this class comes through here. The response type has to be 'blob', because a PDF
   * or a spreadsheet read as text or JSON would be spoiled; `fileOf` then takes the file out of
   * the answer.
   */
  private getFile(below: string, options?: Options): Observable<Blob> {
    return this.send('GET', below, options, { responseType: 'blob' }).pipe(map(fileOf));
  }
}
