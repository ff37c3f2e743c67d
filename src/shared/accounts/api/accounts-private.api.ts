/*
 * Sends the requests about accounts and turns each answer into what the caller needs. The methods
 * pass a relative path with placeholders such as {{id}} to the inherited send, then map the answer
 * in one of a few ways: a list of records, a single record, a file, a page, or the plain response.
 * Downloads mostly go through the private file helper and paged lists through the private page
 * helper. Apart from the shared pagination helper the class keeps no state, so the calls need no
 * order among themselves.
 */
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { Account } from '#api/records/accounts/account';
import { AccountDetail } from '#api/records/accounts/account-details';
import { OrderChequeBookStatus } from '#api/records/accounts/cheque-books';
import { InvoicesDetails } from '#api/records/accounts/invoices';
import { AccountEStatements, AccountNewStatement } from '#api/records/accounts/statements';
import { AccountTransaction } from '#api/records/accounts/transactions';
import { KeyDescriptionResponse, KeyNumberResponse } from '#api/records/common/key-description';
import { IWatchAccount, IWatchAccountTransaction } from '#api/records/settings/watch';
import { AccountBankInfo } from '#api/records/transfers/beneficiaries';
import {
  SimpleStandingOrder,
  StandingOrders,
  StandingOrdersFrequency,
  StandingOrdersPaymentHistory,
} from '#api/records/transfers/standing-orders';
import { TrackSwiftGPIPaymentResponseDTO } from '#api/records/transfers/tracking';
import { type ApiCallOptions, fileOf, listOf, one, type PageCall } from '#core/http/json-request';
import { type PagedResult, PaginationUtil } from '#core/http/pagination-util';
import type { RequestMethod } from '#core/http/request';
import type { Response } from '#core/http/response';
import { RestApi } from '#core/http/rest-api';
import type { RecordBase, RecordClass } from '#core/records/record-base';

type Options = ApiCallOptions;
/**
 * One page of records together with its paging data, so callers get a PagedResult and not a bare
 * array. R is the type of one record: Page<InvoicesDetails> stands for
 * Observable<PagedResult<InvoicesDetails[]>>.
 */
type Page<R> = Observable<PagedResult<R[]>>;

/** The customer's accounts, their transactions and statements. */
@Injectable({ providedIn: 'root' })
export class AccountsPrivateApi extends RestApi {
  /**
   * The paths in the methods are relative to this one, so '/{{id}}/pdf' means
   * '/private/v1/accounts/{{id}}/pdf'.
   */
  protected readonly path = '/private/v1/accounts';
  /**
   * One instance serves both the page helper and getEstatementsByIdAndEStatementId, which calls it
   * directly.
   */
  private readonly paginationUtil = new PaginationUtil();

  getAccountsPrivate(options?: Options): Observable<Account[]> {
    return this.send('GET', '', options).pipe(map(listOf(Account)));
  }
  /**
   * The options are required because the path has a placeholder; the methods with optional options
   * have none in their paths. The answer is one object, so it goes to the constructor and not
   * through listOf.
   */
  getAccountsPrivateById(options: Options): Observable<AccountDetail> {
    return this.send('GET', '/{{id}}', options).pipe(map(({ json }) => new AccountDetail(json)));
  }
  getPdfById(options: Options): Observable<Blob> {
    return this.file('GET', '/{{id}}/pdf', options);
  }
  /**
   * No record is built here: the caller gets the whole Response and has to read the outcome from
   * it.
   */
  patchUpdateVisibilityBalanceById(options: Options): Observable<Response> {
    return this.send('PATCH', '/{{id}}/update_visibility_balance', options);
  }
  /**
   * Unlike the visibility call above, this path has no {{id}}, so the account to rename has to be
   * named elsewhere in the options.
   */
  patchUpdateAccountNickname(options: Options): Observable<Response> {
    return this.send('PATCH', '/update_account_nickname', options);
  }
  getAssetsAndLiabilities(options?: Options): Observable<KeyNumberResponse[]> {
    return this.send('GET', '/assets_and_liabilities', options).pipe(map(listOf(KeyNumberResponse)));
  }
  postBankInfo(options: Options): Observable<AccountBankInfo> {
    return this.send('POST', '/bankInfo', options).pipe(map(({ json }) => new AccountBankInfo(json)));
  }

  // Transactions

  getTransactionsLastTenById(options: Options): Observable<AccountTransaction[]> {
    return this.send('GET', '/{{id}}/transactions/last_ten', options).pipe(map(listOf(AccountTransaction)));
  }
  getTransactionsLastTenPdfById(options: Options): Observable<Blob> {
    return this.file('GET', '/{{id}}/transactions/last_ten/pdf', options);
  }
  getTransactionsLastTenXlsById(options: Options): Observable<Blob> {
    return this.file('GET', '/{{id}}/transactions/last_ten/xls', options);
  }
  /**
   * Needs both id and txId, whereas getTransactionsPdfByTxId below finds its transaction by txId
   * alone.
   */
  getTransactionsLastTenPdfByTxIdAndId(options: Options): Observable<Blob> {
    return this.file('GET', '/{{id}}/transactions/last_ten/{{txId}}/pdf', options);
  }
  getTransactionsByIdAndRecordId(options: Options): Observable<AccountTransaction> {
    const answer$ = this.send('GET', '/{{id}}/transactions/{{recordId}}', options);
    return answer$.pipe(map(({ json }) => new AccountTransaction(json)));
  }
  getTransactionsPdfByTxId(options: Options): Observable<Blob> {
    return this.file('GET', '/transactions/{{txId}}/pdf', options);
  }
  getTransactionsStatementPdfByTxIdAndId(options: Options): Observable<Blob> {
    return this.file('GET', '/{{id}}/transactions/statement/{{txId}}/pdf', options);
  }
  patchTransactionsUpdateDetailsById(options: Options): Observable<Response> {
    return this.send('PATCH', '/{{id}}/transactions/update_details', options);
  }
  getTransactionTypes(options?: Options): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/transaction_types', options).pipe(map(listOf(KeyDescriptionResponse)));
  }
  /**
   * Categories are asked for per account, while the transaction types and periods around this
   * method are the same call for every account.
   */
  getCategoryTypesById(options: Options): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/{{id}}/category_types', options).pipe(map(listOf(KeyDescriptionResponse)));
  }
  getPeriods(options?: Options): Observable<KeyDescriptionResponse[]> {
    return this.send('GET', '/periods', options).pipe(map(listOf(KeyDescriptionResponse)));
  }

  /**
   * The first argument of page must be this method's own name, because the links of the page call
   * that method again. The compiler only checks that the name exists in the class, so a wrong but
   * existing name would go unnoticed until someone turns the page.
   */
  getTransactionsSearchByDateById(options: Options, page?: PageCall): Page<AccountTransaction> {
    const path = '/{{id}}/transactions/search_by_date';
    return this.page('getTransactionsSearchByDateById', AccountTransaction, 'GET', path, options, page);
  }
  /**
   * Same path as the GET above; only the verb and the operation name differ. Both must change
   * together, or the first page would come by POST and the next ones by GET.
   */
  postTransactionsSearchByDateById(options: Options, page?: PageCall): Page<AccountTransaction> {
    const path = '/{{id}}/transactions/search_by_date';
    return this.page('postTransactionsSearchByDateById', AccountTransaction, 'POST', path, options, page);
  }
  /**
   * Searches by period on a separate path; the operation name again has to match the method.
   */
  getTransactionsSearchByPeriodById(options: Options, page?: PageCall): Page<AccountTransaction> {
    const path = '/{{id}}/transactions/search_by_period';
    return this.page('getTransactionsSearchByPeriodById', AccountTransaction, 'GET', path, options, page);
  }
  postTransactionsSearchByPeriodById(options: Options, page?: PageCall): Page<AccountTransaction> {
    const path = '/{{id}}/transactions/search_by_period';
    return this.page('postTransactionsSearchByPeriodById', AccountTransaction, 'POST', path, options, page);
  }

  /**
   * The exports of a search take no PageCall and answer with a Blob. Each repeats the path of its
   * search with '/pdf' or '/xls' added, so a renamed search path has to be changed in its exports
   * too.
   */
  getTransactionsSearchByDatePdfById(options: Options): Observable<Blob> {
    return this.file('GET', '/{{id}}/transactions/search_by_date/pdf', options);
  }
  postTransactionsSearchByDatePdfById(options: Options): Observable<Blob> {
    return this.file('POST', '/{{id}}/transactions/search_by_date/pdf', options);
  }
  getTransactionsSearchByDateXlsById(options: Options): Observable<Blob> {
    return this.file('GET', '/{{id}}/transactions/search_by_date/xls', options);
  }
  postTransactionsSearchByDateXlsById(options: Options): Observable<Blob> {
    return this.file('POST', '/{{id}}/transactions/search_by_date/xls', options);
  }
  getTransactionsSearchByPeriodPdfById(options: Options): Observable<Blob> {
    return this.file('GET', '/{{id}}/transactions/search_by_period/pdf', options);
  }
  postTransactionsSearchByPeriodPdfById(options: Options): Observable<Blob> {
    return this.file('POST', '/{{id}}/transactions/search_by_period/pdf', options);
  }
  getTransactionsSearchByPeriodXlsById(options: Options): Observable<Blob> {
    return this.file('GET', '/{{id}}/transactions/search_by_period/xls', options);
  }
  postTransactionsSearchByPeriodXlsById(options: Options): Observable<Blob> {
    return this.file('POST', '/{{id}}/transactions/search_by_period/xls', options);
  }

  // Standing orders, statements and invoices

  getStandingordersFrequencies(options?: Options): Observable<StandingOrdersFrequency[]> {
    return this.send('GET', '/standingorders/frequencies', options).pipe(map(listOf(StandingOrdersFrequency)));
  }
  /**
   * Sends a POST despite its name. The search flag goes with it, as in
   * getStandingordersSchedulePdf, the other method here that is named as a read but posts.
   */
  getStandingordersPopulateAccountFrom(options: Options): Observable<SimpleStandingOrder> {
    const answer$ = this.send('POST', '/standingorders/populate_account_from', options, { search: true });
    return answer$.pipe(map(({ json }) => new SimpleStandingOrder(json)));
  }
  getStandingordersById(options: Options): Observable<StandingOrders[]> {
    return this.send('GET', '/{{id}}/standingorders', options).pipe(map(listOf(StandingOrders)));
  }
  /**
   * The placeholders are accountIndex and standingOrdersIndex, not id, so options made for
   * getStandingordersById do not fit here. The payment history below needs the same two.
   */
  getStandingordersByAccountIndexAndStandingOrdersIndex(options: Options): Observable<StandingOrders> {
    return this.send('GET', '/{{accountIndex}}/standingorders/{{standingOrdersIndex}}', options).pipe(
      map(one(StandingOrders)),
    );
  }
  getStandingordersPaymenthistoryByAccountIndexAndStandingOrdersIndex(
    options: Options,
  ): Observable<StandingOrdersPaymentHistory> {
    return this.send('GET', '/{{accountIndex}}/standingorders/{{standingOrdersIndex}}/paymenthistory', options).pipe(
      map(one(StandingOrdersPaymentHistory)),
    );
  }
  /**
   * The name of the tracked payment is not in the path, so it has to be given in the options; the
   * PDF below takes it as transUTIReference in the path instead.
   */
  postTrackSwiftGPI(options: Options): Observable<TrackSwiftGPIPaymentResponseDTO> {
    return this.send('POST', '/trackSwiftGPI', options).pipe(map(one(TrackSwiftGPIPaymentResponseDTO)));
  }
  /**
   * Written out in full, but does the same as the file helper: it asks for a blob and maps the
   * answer with fileOf.
   */
  getTrackSwiftGPIPdfByTransUTIReference(options: Options): Observable<Blob> {
    return this.send('GET', '/trackSwiftGPI/{{transUTIReference}}/pdf', options, { responseType: 'blob' }).pipe(
      map(fileOf),
    );
  }
  /** Takes a standing order of the merged bank over. */
  postStandingordersSchedule(options: Options): Observable<StandingOrders> {
    return this.send('POST', '/standingorders/schedule', options).pipe(map(one(StandingOrders)));
  }
  /**
   * Cannot use the file helper, which passes the response type only: this POST needs the search
   * flag as well.
   */
  getStandingordersSchedulePdf(options: Options): Observable<Blob> {
    const answer$ = this.send('POST', '/standingorders/schedule/pdf', options, { search: true, responseType: 'blob' });
    return answer$.pipe(map(fileOf));
  }

  getEstatementsById(options: Options, page?: PageCall): Page<AccountEStatements> {
    return this.page('getEstatementsById', AccountEStatements, 'GET', '/{{id}}/estatements', options, page);
  }
  /**
   * The mode 'single' gives a PagedResult around one statement, not around an array. That is why
   * the return type is not Page and why the page helper, which always asks for 'array', is not
   * used.
   */
  getEstatementsByIdAndEStatementId(options: Options, page?: PageCall): Observable<PagedResult<AccountEStatements>> {
    // Has to stay equal to the method's name, as for the calls of page. This one is a plain
    // constant, so a rename of the method must be repeated here by hand.
    const operation = 'getEstatementsByIdAndEStatementId';
    return this.send('GET', '/{{id}}/estatements/{{eStatementId}}', options, page).pipe(
      map((answer) =>
        this.paginationUtil.getPagination('single', answer, operation, AccountEStatements, options.params, this),
      ),
    );
  }
  getEstatementsPdfByIdAndEStatementId(options: Options): Observable<Blob> {
    return this.file('GET', '/{{id}}/estatements/{{eStatementId}}/pdf', options);
  }
  getEstatementsXlsByIdAndEStatementId(options: Options): Observable<Blob> {
    return this.file('GET', '/{{id}}/estatements/{{eStatementId}}/xls', options);
  }
  /**
   * Here the id comes last in the path, while the PDF and XLS versions below have it first. The
   * three paths cannot be derived from one another.
   */
  getGetAccountStatementById(options: Options): Observable<AccountNewStatement> {
    const answer$ = this.send('GET', '/getAccountStatement/{{id}}', options);
    return answer$.pipe(map(({ json }) => new AccountNewStatement(json)));
  }
  getGetAccountStatementPdfById(options: Options): Observable<Blob> {
    return this.file('GET', '/{{id}}/getAccountStatement/pdf', options);
  }
  getGetAccountStatementXlsById(options: Options): Observable<Blob> {
    return this.file('GET', '/{{id}}/getAccountStatement/xls', options);
  }
  /**
   * The path names no account, unlike that of the statements, so any restriction to one has to
   * come from the options.
   */
  getInvoices(options: Options, page?: PageCall): Page<InvoicesDetails> {
    return this.page('getInvoices', InvoicesDetails, 'GET', '/invoices', options, page);
  }

  // Cheque books

  getChequebooksChequebooksAccounts(options?: Options): Observable<Account[]> {
    return this.send('GET', '/chequebooks/chequebooks_accounts', options).pipe(map(listOf(Account)));
  }
  /**
   * The JSON is passed on as it came and typed unknown, so the caller has to check its shape
   * before using it.
   */
  getChequebooksOrderPersonalizedById(options: Options): Observable<unknown> {
    return this.send('GET', '/{{id}}/chequebooks/order_personalized', options).pipe(map(({ json }) => json));
  }
  getChequebooksOrdersStatesById(options: Options, page?: PageCall): Page<OrderChequeBookStatus> {
    const path = '/{{id}}/chequebooks/orders_states';
    return this.page('getChequebooksOrdersStatesById', OrderChequeBookStatus, 'GET', path, options, page);
  }

  // Accounts on the customer's watch

  getIwatch(options?: Options): Observable<IWatchAccount[]> {
    return this.send('GET', '/iwatch', options).pipe(map(listOf(IWatchAccount)));
  }
  /**
   * Answers with the same kind of list as getIwatch, although it is a POST.
   */
  postIwatchAmountGreaterThan(options: Options): Observable<IWatchAccount[]> {
    return this.send('POST', '/iwatch/amount_greater_than', options).pipe(map(listOf(IWatchAccount)));
  }
  /**
   * Yields IWatchAccountTransaction records, which are not interchangeable by name with the
   * AccountTransaction of the searches above.
   */
  getTransactionsIwatchById(options: Options): Observable<IWatchAccountTransaction[]> {
    return this.send('GET', '/{{id}}/transactions/iwatch', options).pipe(map(listOf(IWatchAccountTransaction)));
  }

  /**
   * The response type and fileOf belong together: the request has to ask for a blob for fileOf to
   * have a file to take out. Keeping them in one place stops a new download from having one
   * without the other.
   */
  private file(method: RequestMethod, path: string, options: Options): Observable<Blob> {
    return this.send(method, path, options, { responseType: 'blob' }).pipe(map(fileOf));
  }

  /** `operation` is the name of the calling operation: the links of its page call it again. */
  private page<R extends RecordBase>(
    operation: keyof AccountsPrivateApi,
    Item: RecordClass<R>,
    method: RequestMethod,
    path: string,
    options: Options,
    page?: PageCall,
  ): Page<R> {
    // The page argument may be undefined when the caller names no page. The options' params and
    // this object go along with the operation name, so that a link of the page has the method, its
    // owner and the parameters of the first call at hand.
    return this.send(method, path, options, page).pipe(
      map((answer) => this.paginationUtil.getPagination('array', answer, operation, Item, options.params, this)),
    );
  }
}
