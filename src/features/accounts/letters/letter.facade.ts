import { inject } from '@angular/core';
import { map, type Observable } from 'rxjs';

import type { Account } from '#api/records/accounts/account';
import { EStatementStamp } from '#api/records/accounts/statements';
import { AccountsPrivateApi } from '#shared/accounts/api/accounts-private.api';
import { PayingAccount } from '#shared/accounts/paying-account';
import type { FileName } from '#shared/files/file-sharing';
import { CustomerFacade } from '#shared/session/customer-facade';

import { EStatementStampPrivateApi } from './api/e-statement-stamp-private.api';

class LetterState {
  readonly subject = new PayingAccount({ offers: () => true, preset: () => undefined });
}

/** Orders a letter about an account. Each letter has a facade of its own, which says what it is. */
export abstract class LetterFacade extends CustomerFacade<LetterState> {
  private readonly accountsApi = inject(AccountsPrivateApi);
  private readonly stampApi = inject(EStatementStampPrivateApi);

  abstract readonly typeLetter: string;
  abstract readonly fileName: FileName;
  /** The keys of its texts go by this name. */
  abstract readonly name: string;

  constructor() {
    super(() => new LetterState());
  }

  /** The account that the letter is about. */
  get subject(): PayingAccount {
    return this.state.subject;
  }

  loadAccounts(): Observable<Account[]> {
    return this.subject.load(this.accountsApi.getAccountsPrivate({ query: { getHidden: false } }));
  }

  /** Has the bank write a new letter, and returns its id. It says what is true now, so no earlier one is kept. */
  orderLetter(): Observable<string> {
    const body = new EStatementStamp({ accountIndex: this.subject.account()?.id, typeLetter: this.typeLetter });
    return this.stampApi.postEStatementStampPrivate({ body }).pipe(map(({ id }) => id as string));
  }

  getFile(letterId: string): Observable<Blob> {
    return this.stampApi.getDownloadPDFByTransactionId({ params: { transactionId: letterId } });
  }
}
