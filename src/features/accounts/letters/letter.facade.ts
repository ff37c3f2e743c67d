import { inject } from '@angular/core';
import { type Observable, switchMap, tap } from 'rxjs';

import type { Account } from '#api/records/accounts/account';
import { EStatementStamp } from '#api/records/accounts/statements';
import { AccountsPrivateApi } from '#shared/accounts/api/accounts-private.api';
import { PayingAccount } from '#shared/accounts/paying-account';
import type { FileName } from '#shared/files/file-sharing';
import { CustomerFacade } from '#shared/session/customer-facade';

import { EStatementStampPrivateApi } from './api/e-statement-stamp-private.api';

class LetterState {
  readonly subject = new PayingAccount({ offers: () => true, preset: () => undefined });
  letter?: Blob;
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

  /** The file of the letter that was ordered last. */
  get letter(): Blob | undefined {
    return this.state.letter;
  }

  /** Has the bank write a new letter. */
  orderLetter(): Observable<Blob> {
    const { state } = this;
    const body = new EStatementStamp({ accountIndex: this.subject.account()?.id, typeLetter: this.typeLetter });
    return this.stampApi.postEStatementStampPrivate({ body }).pipe(
      switchMap(({ id }) => this.stampApi.getDownloadPDFByTransactionId({ params: { transactionId: id as string } })),
      tap((letter) => (state.letter = letter)),
    );
  }
}
