/*
 * Covers transfers, payments by mobile number, money requests and the search through past
 * transactions. What is created in two phases is a resource in a field; the rest are methods that
 * pass the caller's options to `send` and map the answer to a record, a list or a file. The calls
 * that come in pages go through `paged`, which ties each answer to the method that asked for it.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import {
  FinancialTransaction,
  RecentTransfer,
  RecentTransferResponse,
  TransactionInquiryDropdownValues,
} from '#api/records/transfers/history';
import { MoneyRequestPetition, RequestMoney } from '#api/records/transfers/money-requests';
import { PPTransaction, UserPPDetails, UserPPDto, UserPPDtoList } from '#api/records/transfers/peer-to-peer';
import { Transfer } from '#api/records/transfers/transfer';
import { type ApiCallOptions, fileOf, listOf, one, type PageCall } from '#core/http/json-request';
import { type PagedResult, PaginationUtil } from '#core/http/pagination-util';
import type { Response } from '#core/http/response';
import { RestApi } from '#core/http/rest-api';
import type { RecordBase, RecordClass } from '#core/records/record-base';

/**
 * One page of records together with its paging data, not a bare list.
 */
type Page<R> = Observable<PagedResult<R[]>>;

/** Transfers to other people, payments by mobile number, and what was sent before. */
@Injectable({ providedIn: 'root' })
export class TransfersPrivateApi extends RestApi {
  /**
   * Fields are initialised from top to bottom, so the path is already set when the `twoPhase`
   * calls below run.
   */
  protected readonly path = '/private/v1/transfers';
  private readonly paginationUtil = new PaginationUtil();

  /** One resource for every kind of beneficiary. */
  readonly transfers = this.twoPhase(Transfer);
  /** Joins or leaves the payments by mobile number. */
  readonly p2pRegistrations = this.twoPhase(PPTransaction, '/p2p');
  /**
   * The same `Transfer` record as `transfers`, so only the suffix tells a payment by mobile number
   * from the others.
   */
  readonly p2pTransfers = this.twoPhase(Transfer, '/p2ptransfer');
  readonly moneyRequests = this.twoPhase(RequestMoney, '/requestMoney');

  // The same by kind: `path` is local, ips, fleet or proxy, and `proxy` is mobile, email or natid.

  postTransfersPrivateByPath(options: ApiCallOptions): Observable<Transfer> {
    // With `path` as `ips`, this posts to `/private/v1/transfers/ips`. The kind is part of the
    // address, so it has to be in the params as well as fit the body.
    return this.send('POST', '/{{path}}', options).pipe(map(one(Transfer)));
  }
  getTransfersPrivateByIdAndPath(options: ApiCallOptions): Observable<Transfer> {
    return this.send('GET', '/{{id}}/{{path}}', options).pipe(map(one(Transfer)));
  }
  patchTransfersPrivateByIdAndPath(options: ApiCallOptions): Observable<Transfer> {
    return this.send('PATCH', '/{{id}}/{{path}}', options).pipe(map(one(Transfer)));
  }
  /**
   * `pdf` stands between the id and the kind, unlike in the calls that read or confirm the
   * transfer itself.
   */
  getPdfByIdAndPath(options: ApiCallOptions): Observable<Blob> {
    return this.send('GET', '/{{id}}/pdf/{{path}}', options, { responseType: 'blob' }).pipe(map(fileOf));
  }
  /**
   * For the kinds that need a second step in the path: `proxy` with `mobile` gives
   * `/proxy/mobile`. Both names must be in the params.
   */
  postTransfersPrivateByPathAndProxy(options: ApiCallOptions): Observable<Transfer> {
    return this.send('POST', '/{{path}}/{{proxy}}', options).pipe(map(one(Transfer)));
  }
  getTransfersPrivateByIdAndPathAndProxy(options: ApiCallOptions): Observable<Transfer> {
    return this.send('GET', '/{{id}}/{{path}}/{{proxy}}', options).pipe(map(one(Transfer)));
  }
  patchTransfersPrivateByIdAndPathAndProxy(options: ApiCallOptions): Observable<Transfer> {
    return this.send('PATCH', '/{{id}}/{{path}}/{{proxy}}', options).pipe(map(one(Transfer)));
  }
  getPdfByIdAndPathAndProxy(options: ApiCallOptions): Observable<Blob> {
    return this.send('GET', '/{{id}}/pdf/{{path}}/{{proxy}}', options, { responseType: 'blob' }).pipe(map(fileOf));
  }

  getP2pCheckP2PStatus(options?: ApiCallOptions): Observable<UserPPDto> {
    return this.send('GET', '/p2p/checkP2PStatus', options).pipe(map(one(UserPPDto)));
  }
  postP2pP2pContactByPhone(options: ApiCallOptions): Observable<UserPPDetails> {
    return this.send('POST', '/p2p/p2pContactByPhone', options).pipe(map(one(UserPPDetails)));
  }
  /**
   * One `UserPPDtoList` record that wraps the contacts, hence `one` and not `listOf`.
   */
  postP2pP2pStatusMyContacts(options: ApiCallOptions): Observable<UserPPDtoList> {
    return this.send('POST', '/p2p/p2pStatusMyContacts', options).pipe(map(one(UserPPDtoList)));
  }

  getRecentSearch(options?: ApiCallOptions): Observable<RecentTransfer[]> {
    return this.send('GET', '/recent/search', options).pipe(map(listOf(RecentTransfer)));
  }
  getRecentByTransferIndex(options: ApiCallOptions): Observable<RecentTransferResponse> {
    return this.send('GET', '/recent/{{transferIndex}}', options).pipe(map(one(RecentTransferResponse)));
  }

  /**
   * Without `page` the call goes out with no paging of its own.
   */
  getRequestMoneyRequests(options: ApiCallOptions, page?: PageCall): Page<MoneyRequestPetition> {
    const answer$ = this.send('GET', '/requestMoney/requests', options, page);
    return answer$.pipe(this.paged('getRequestMoneyRequests', MoneyRequestPetition));
  }

  getTransactionInquiryDropdownValues(options?: ApiCallOptions): Observable<TransactionInquiryDropdownValues> {
    const answer$ = this.send('GET', '/transactionInquiry/dropdownValues', options);
    return answer$.pipe(map(one(TransactionInquiryDropdownValues)));
  }
  getTransactionInquirySearchByDate(options: ApiCallOptions, page?: PageCall): Page<FinancialTransaction> {
    // `search` comes after the spread, so nothing in `page` can switch it off. Spreading an
    // undefined `page` adds nothing and leaves just `search`.
    const answer$ = this.send('POST', '/transactionInquiry/search_by_date', options, { ...page, search: true });
    return answer$.pipe(this.paged('getTransactionInquirySearchByDate', FinancialTransaction));
  }
  /**
   * Differs from the search by date in its path and in the name given to `paged`, which has to be
   * its own: with the other name, the links of the page would lead to the search by date.
   */
  getTransactionInquirySearchByPeriod(options: ApiCallOptions, page?: PageCall): Page<FinancialTransaction> {
    const answer$ = this.send('POST', '/transactionInquiry/search_by_period', options, { ...page, search: true });
    return answer$.pipe(this.paged('getTransactionInquirySearchByPeriod', FinancialTransaction));
  }

  /** `operation` is the one that asks: the links of its page call it again. */
  private paged<R extends RecordBase>(operation: keyof TransfersPrivateApi, Item: RecordClass<R>) {
    // The `keyof` type makes sure that the name is a public member of this class, not that it is
    // the right one, so a copied method needs its own name here. `this` goes along because the
    // name alone does not say on which object to call it.
    return map((answer: Response): PagedResult<R[]> =>
      this.paginationUtil.getPagination('array', answer, operation, Item, undefined, this),
    );
  }
}
