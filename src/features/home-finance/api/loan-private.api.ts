/*
 * Sends the calls about loans below one base path and turns the answers into records. Reads go
 * through send and then a mapper: listOf for arrays, one for a single record, the paginator for
 * pages. The writes typed as Response hand the answer on unmapped, so their callers have to read
 * it themselves.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { LoanAccount, LoanAccountDetail, LoanTransactions } from '#api/records/personal-finance/loans';
import { type ApiCallOptions, listOf, one, type PageCall } from '#core/http/json-request';
import { type PagedResult, PaginationUtil } from '#core/http/pagination-util';
import type { Response } from '#core/http/response';
import { RestApi } from '#core/http/rest-api';

/** The customer's loans of every type. */
@Injectable({ providedIn: 'root' })
export class LoanPrivateApi extends RestApi {
  protected readonly path = '/private/v1/loans';
  private readonly paginationUtil = new PaginationUtil();

  /**
   * The empty path addresses the base path itself; filters such as getHidden come in through the
   * options.
   */
  getLoansPrivate(options?: ApiCallOptions): Observable<LoanAccount[]> {
    return this.send('GET', '', options).pipe(map(listOf(LoanAccount)));
  }
  /**
   * The options are required here, because the id for the placeholder comes from their params.
   */
  getLoansPrivateById(options: ApiCallOptions): Observable<LoanAccountDetail> {
    return this.send('GET', '/{{id}}', options).pipe(map(one(LoanAccountDetail)));
  }
  getTransactionsById(options: ApiCallOptions): Observable<LoanTransactions[]> {
    return this.send('GET', '/{{id}}/transactions', options).pipe(map(listOf(LoanTransactions)));
  }
  getTransactionsLastTenById(options: ApiCallOptions): Observable<LoanTransactions[]> {
    return this.send('GET', '/{{id}}/transactions/last_ten', options).pipe(map(listOf(LoanTransactions)));
  }
  /**
   * The paginator gets this method's name as a string, along with the same params and this
   * instance, so keep the string equal to the name when renaming.
   */
  getTransactionsPaginatedById(options: ApiCallOptions, page?: PageCall): Observable<PagedResult<LoanTransactions[]>> {
    return this.send('GET', '/{{id}}/transactions/paginated', options, page).pipe(
      map((answer) =>
        this.paginationUtil.getPagination(
          'array',
          answer,
          'getTransactionsPaginatedById',
          LoanTransactions,
          options.params,
          this,
        ),
      ),
    );
  }
  /**
   * A POST that reads: the search flag sets it apart from postTransactionsSaved, which posts to
   * the same path without it.
   */
  getTransactionsSaved(options: ApiCallOptions): Observable<LoanTransactions[]> {
    return this.send('POST', '/transactions/saved', options, { search: true, charset: true }).pipe(
      map(listOf(LoanTransactions)),
    );
  }
  postTransactionsSaved(options: ApiCallOptions): Observable<Response> {
    return this.send('POST', '/transactions/saved', options, { charset: true });
  }
  patchUpdateVisibilityById(options: ApiCallOptions): Observable<Response> {
    return this.send('PATCH', '/{{id}}/update_visibility', options);
  }
  /**
   * The path holds no id, unlike that of the visibility call, so only the options can tell which
   * account is meant.
   */
  patchUpdateAccountNickname(options: ApiCallOptions): Observable<Response> {
    return this.send('PATCH', '/update_account_nickname', options);
  }
}
