/*
 * Keeps the customer's choices for a cheque book order and sends them to the bank. Pages write
 * into the draft, and order() turns it into a request that TransactionalUtil runs. Draft and
 * request store belong to one state, so they are created together.
 */
import { inject, Injectable } from '@angular/core';
import { catchError, forkJoin, map, type Observable, of } from 'rxjs';

import type { Account } from '#api/records/accounts/account';
import { ChequeBookRequest } from '#api/records/accounts/cheque-books';
import type { KeyDescriptionResponse } from '#api/records/common/key-description';
import { toChooseFrom } from '#core/http/response';
import { FacadeStore } from '#core/records/response-store';
import type { TransactionResult } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { CustomerFacade } from '#shared/session/customer-facade';

import { ChequebooksPrivateApi } from './api/chequebooks-private.api';

/**
 * Used for display only; the order carries the number of books, not of pages.
 */
export const PAGES_OF_A_BOOK = 25;

/** What the customer has chosen so far. */
export class ChequeBookDraft {
  account?: Account;
  /**
   * Starts at the smallest number that the slider on the details page allows.
   */
  count = 1;
  /**
   * The object is fixed but its entries are not; a missing entry means that nothing was chosen.
   */
  readonly choices: Partial<Record<'branch' | 'bookType' | 'reissue', KeyDescriptionResponse>> = {};
}

class ChequeBookState {
  readonly draft = new ChequeBookDraft();
  readonly request = new FacadeStore<ChequeBookRequest>();
}

/** Orders cheque books for the selected account. */
@Injectable({ providedIn: 'root' })
export class ChequeBookFacade extends CustomerFacade<ChequeBookState> {
  private readonly chequebooksApi = inject(ChequebooksPrivateApi);
  private readonly transactions = inject(TransactionalUtil);

  constructor() {
    // A factory rather than a finished state, so that a fresh draft and store can be made whenever
    // needed.
    super(() => new ChequeBookState());
  }

  get draft(): ChequeBookDraft {
    return this.state.draft;
  }

  /** An order needs a branch; without the other two lists the bank uses its defaults. */
  getOptions() {
    // A failed request becomes an empty list, so it can't fail the forkJoin below.
    const optional = catchError<KeyDescriptionResponse[], Observable<[]>>(() => of([]));
    // Emits once, when all three requests have completed. The branches have no such fallback, so
    // their failure fails the whole.
    return forkJoin({
      branches: this.chequebooksApi.getBranches().pipe(map(toChooseFrom)),
      types: this.chequebooksApi.getTypes().pipe(optional),
      reissues: this.chequebooksApi.getReissues().pipe(optional),
    });
  }

  order(): Observable<TransactionResult<ChequeBookRequest>> {
    const { account, count, choices } = this.draft;
    const { branch, bookType, reissue } = choices;
    // Choices not made are sent as undefined. The count becomes text: 2 books give nBooks '2'.
    const body = new ChequeBookRequest({
      accountCacheId: account?.id,
      autoReissuance: reissue?.key,
      autoReissuanceDescription: reissue?.description,
      bookType: bookType?.key,
      bookTypeDescription: bookType?.description,
      nBooks: String(count),
      receivingBranch: branch?.key,
      receivingBranchDescription: branch?.description,
      timestamp: new Date().toISOString(),
    });
    return this.transactions.run({ ...this.chequebooksApi.orders, body, store: this.state.request });
  }
}
