import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { map, tap } from 'rxjs';

import type { AccountEStatements, StatementSettings } from '#api/records/accounts/statements';
import type { ApiCallOptions } from '#core/http/json-request';
import { askInto } from '#core/records/load-into';
import { Loader } from '#core/records/loader';
import { PagedList } from '#core/records/paged-list';
import { FacadeStore } from '#core/records/response-store';
import { writeDate } from '#core/ui/date-text';
import { AccountsPrivateApi } from '#shared/accounts/api/accounts-private.api';
import { UsersPrivateApi } from '#shared/customer/api/users-private.api';
import { CustomerFacade } from '#shared/session/customer-facade';
import { readBankDate } from '#shared/wording/wording';

/** Whole days, which the list words in the customer's language. */
const SHOWN_DATE = 'YYYY-MM-DD';

class EStatementsFacadeState {
  readonly statementSettings = new FacadeStore<StatementSettings>();
  readonly eStatementsResponse = new FacadeStore<AccountEStatements[]>();
  /** The list as far as it has come, and the way to its next page. */
  list?: PagedList<AccountEStatements>;
  readonly loader = new Loader();
}

/** The monthly statements of one account, and their files. */
@Injectable({ providedIn: 'root' })
export class EStatementsFacade extends CustomerFacade<EStatementsFacadeState> {
  private readonly accountsApi = inject(AccountsPrivateApi);
  private readonly usersApi = inject(UsersPrivateApi);

  constructor() {
    super(() => new EStatementsFacadeState());
  }

  get statementSettings() {
    return this.state.statementSettings.toSecureResponse();
  }
  get eStatementsResponse() {
    return this.state.eStatementsResponse.toSecureResponse();
  }

  /** No statement waits for them, so nobody has to hear of a failure. */
  loadEStatementSettings(): void {
    const { statementSettings, loader } = this.state;
    askInto(statementSettings, this.usersApi.getStatements(), loader).subscribe({ error: () => undefined });
  }

  /** Begins a new list. The dates of its statements come as customers read them. */
  loadEStatements(request: ApiCallOptions): Observable<AccountEStatements[]> {
    const state = this.state;
    state.list = undefined;
    const items$ = this.accountsApi.getEstatementsById(request).pipe(
      map((page) => {
        state.list = new PagedList(page, withShownDates);
        return state.list.items;
      }),
    );
    return askInto(state.eStatementsResponse, items$, state.loader);
  }

  /** Adds the next page, if there is one and none is on its way. */
  loadNextEstatements(): void {
    const { eStatementsResponse: store, list } = this.state;
    if (!list?.haveMorePages || list.havePendingRequest) return;
    store.clearError();
    store.question = list
      .next()
      .pipe(tap({ next: (items) => store.set(items), error: (error) => store.setError(error) }))
      .subscribe();
  }

  /** The request names the account (`id`) and the `cacheIndex` of the statement (`eStatementId`). */
  getEStatementPDF(request: ApiCallOptions): Observable<Blob> {
    return this.accountsApi.getEstatementsPdfByIdAndEStatementId(request);
  }
  getEStatementXLS(request: ApiCallOptions): Observable<Blob> {
    return this.accountsApi.getEstatementsXlsByIdAndEStatementId(request);
  }
}

/** What is no date stays as it came. */
function withShownDates(statement: AccountEStatements): AccountEStatements {
  for (const name of ['statementDate', 'fromDate', 'toDate'] as const) {
    const date = readBankDate(statement[name]);
    if (date) statement[name] = writeDate(date, SHOWN_DATE);
  }
  return statement;
}
