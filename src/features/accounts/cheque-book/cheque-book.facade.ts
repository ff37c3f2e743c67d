import { inject, Injectable } from '@angular/core';
import type { BehaviorSubject, Observable } from 'rxjs';

import type { Account } from '#api/records/accounts/account';
import { ChequeBookRequest } from '#api/records/accounts/cheque-books';
import type { KeyDescriptionResponse } from '#api/records/common/key-description';
import { resetOnLogout } from '#shared/session/session-end';
import { loadInto } from '#core/records/load-into';
import { Loader } from '#core/records/loader';
import type { MfaCheckResult } from '#core/records/mfa.service';
import { FacadeStore } from '#core/records/response-store';
import { TransactionalUtil } from '#core/records/transactional-util';

import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { ChequebooksPrivateApi } from './api/chequebooks-private.api';

export const PAGES_OF_A_BOOK = 25;

/** What the customer chose besides the number of books. */
export interface ChequeBookChoices {
  branch?: KeyDescriptionResponse;
  bookType?: KeyDescriptionResponse;
  reissue?: KeyDescriptionResponse;
}

/** One order, from its first page to the bank's answer. */
class ChequeBookOrder {
  newCheckBookRequestCount = 1;
  choices: ChequeBookChoices = {};
  /** The same at every try: by what an order says, a lost answer is told from a second order. */
  readonly timestamp = new Date().toISOString();
  readonly checkBookTypes = new FacadeStore<KeyDescriptionResponse[]>();
  readonly checkBookBranches = new FacadeStore<KeyDescriptionResponse[]>();
  readonly checkBookReissues = new FacadeStore<KeyDescriptionResponse[]>();
  readonly chequeBookRequest = new FacadeStore<ChequeBookRequest>();
  readonly loader = new Loader();
  /** At work from the customer's confirmation to the bank's answer. */
  readonly ordering = new Loader();

  constructor(readonly account?: Account) {}
}

/** Orders cheque books for the selected account. */
@Injectable({ providedIn: 'root' })
export class ChequeBookFacade {
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly chequebooksApi = inject(ChequebooksPrivateApi);
  private readonly transactionalUtil = inject(TransactionalUtil);
  private state = new ChequeBookOrder();

  constructor() {
    resetOnLogout(() => (this.state = new ChequeBookOrder()));
  }

  get loader$(): Observable<boolean> {
    return this.state.loader.isLoading$;
  }
  get isOrdering$(): BehaviorSubject<boolean> {
    return this.state.ordering.isLoading$;
  }
  get newCheckBookRequestCount(): number {
    return this.state.newCheckBookRequestCount;
  }
  set newCheckBookRequestCount(count: number) {
    this.state.newCheckBookRequestCount = count;
  }
  get choices(): ChequeBookChoices {
    return this.state.choices;
  }
  set choices(choices: ChequeBookChoices) {
    this.state.choices = choices;
  }
  /** The account that the books are for, whatever is selected meanwhile. */
  get account(): Account | undefined {
    return this.state.account;
  }
  get checkBookTypes() {
    return this.state.checkBookTypes.toSecureResponse();
  }
  get checkBookBranches() {
    return this.state.checkBookBranches.toSecureResponse();
  }
  get checkBookReissues() {
    return this.state.checkBookReissues.toSecureResponse();
  }

  startOrder(): void {
    this.state = new ChequeBookOrder(this.accountsFacade.selectedAccount);
  }

  getChequeBookTypes(): void {
    loadInto(this.state.checkBookTypes, this.chequebooksApi.getTypes(), this.state.loader);
  }
  getChequeBookBranches(): void {
    loadInto(this.state.checkBookBranches, this.chequebooksApi.getBranches(), this.state.loader);
  }
  getChequeBookReissues(): void {
    loadInto(this.state.checkBookReissues, this.chequebooksApi.getReissues(), this.state.loader);
  }

  postChequebooksPrivate(): Observable<MfaCheckResult> {
    const { account, choices, chequeBookRequest, newCheckBookRequestCount, ordering, timestamp } = this.state;
    const { branch, bookType, reissue } = choices;
    return this.transactionalUtil.run({
      body: new ChequeBookRequest({
        accountCacheId: account?.id,
        autoReissuance: reissue?.key,
        autoReissuanceDescription: reissue?.description,
        bookType: bookType?.key,
        bookTypeDescription: bookType?.description,
        nBooks: String(newCheckBookRequestCount),
        receivingBranch: branch?.key,
        receivingBranchDescription: branch?.description,
        timestamp,
      }),
      ...this.chequebooksApi.orders,
      store: chequeBookRequest,
      loader: ordering,
    });
  }
}
