import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { CompletedTransaction, PendingTransaction } from '#api/records/credit-cards/transactions';
import { type ApiCallOptions, fileOf, listOf, type PageCall } from '#core/http/json-request';
import { type PagedResult, PaginationUtil } from '#core/http/pagination-util';
import type { Response } from '#core/http/response';
import { RestApi } from '#core/http/rest-api';

type Options = ApiCallOptions;
type Page<R> = Observable<PagedResult<R[]>>;

/** What was paid with a credit or prepaid card. */
@Injectable({ providedIn: 'root' })
export class CardTransactionsPrivateApi extends RestApi {
  private readonly paginationUtil = new PaginationUtil();
  protected readonly path = '/private/v1/cards';

  getHasSupplementaryCards(options: Options): Observable<boolean> {
    return this.send('GET', '/credit/{{cardId}}/has_suplemetary_cards', options).pipe(map(({ json }) => json === true));
  }
  getCompleted(options: Options, page?: PageCall): Page<CompletedTransaction> {
    return this.send('GET', '/{{cardId}}/transactions/completed_supplementary', options, page).pipe(
      map((answer) =>
        this.paginationUtil.getPagination('array', answer, 'getCompleted', CompletedTransaction, options.params, this),
      ),
    );
  }
  getPending(options: Options, page?: PageCall): Page<PendingTransaction> {
    return this.send('GET', '/{{cardId}}/transactions/pending', options, page).pipe(
      map((answer) =>
        this.paginationUtil.getPagination('array', answer, 'getPending', PendingTransaction, options.params, this),
      ),
    );
  }
  getTransactionsSearchByPeriodByCardId(options: Options): Observable<CompletedTransaction[]> {
    return this.send('GET', '/{{cardId}}/transactions/search_by_period', options).pipe(
      map(listOf(CompletedTransaction)),
    );
  }
  getPendingTransactionsSearchByPeriodByCardId(options: Options): Observable<PendingTransaction[]> {
    return this.send('GET', '/{{cardId}}/pending/transactions/search_by_period', options).pipe(
      map(listOf(PendingTransaction)),
    );
  }
  getSavedByCardId(options: Options): Observable<CompletedTransaction[]> {
    return this.send('GET', '/saved/{{cardId}}', options).pipe(map(listOf(CompletedTransaction)));
  }
  postSavedByCardId(options: Options): Observable<Response> {
    return this.send('POST', '/saved/{{cardId}}', options);
  }
  deleteUnderinstallmentsUnsaveByCardIdAndTransactionId(options: Options): Observable<Response> {
    return this.send('DELETE', '/underinstallments/{{cardId}}/unsave/{{transactionId}}', options);
  }
  /** `list` is "completed", "pending" or "underInstallment". */
  getPdf(options: Options): Observable<Blob> {
    return this.send('GET', '/{{cardId}}/transactions/{{list}}/{{key}}/pdf', options, { responseType: 'blob' }).pipe(
      map(fileOf),
    );
  }
}
