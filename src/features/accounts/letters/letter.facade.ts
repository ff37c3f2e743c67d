import { inject, signal } from '@angular/core';
import { map, type Observable, of, tap } from 'rxjs';

import type { Account } from '#api/records/accounts/account';
import { EStatementStamp } from '#api/records/accounts/statements';
import { wasRefused } from '#core/records/transaction-failure';
import { isSameAccount } from '#shared/accounts/account-kinds';
import { AccountsPrivateApi } from '#shared/accounts/api/accounts-private.api';
import { PayingAccount } from '#shared/accounts/paying-account';
import type { FileName } from '#shared/files/file-sharing';
import { CustomerFacade } from '#shared/session/customer-facade';

import { EStatementStampPrivateApi } from './api/e-statement-stamp-private.api';

interface OrderedLetter {
  readonly id: string;
  readonly account?: Account;
  /** Whether its file has come. */
  hasCome: boolean;
}

class LetterState {
  readonly subject = new PayingAccount({ offers: () => true, preset: () => undefined });
  /** The letter that was ordered last. */
  readonly letter = signal<OrderedLetter | undefined>(undefined);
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

  /** The next download is a new letter, unless the last one was for this account and its file never came. */
  startLetter(): void {
    const { letter, subject } = this.state;
    if (letter()?.hasCome || !isSameAccount(letter()?.account, subject.account())) letter.set(undefined);
  }

  get isOrdered(): boolean {
    return !!this.state.letter();
  }

  /** Has the bank write the letter, once: it may take a fee for it. */
  orderLetter(): Observable<void> {
    if (this.isOrdered) return of(undefined);
    const { letter, subject } = this.state;
    const account = subject.account();
    const body = new EStatementStamp({ accountIndex: account?.id, typeLetter: this.typeLetter });
    return this.stampApi
      .postEStatementStampPrivate({ body })
      .pipe(map(({ id }) => letter.set({ id: id as string, account, hasCome: false })));
  }

  /** The file of the ordered letter. One that the bank refuses to hand out can be ordered anew. */
  getFile(): Observable<Blob> {
    const { letter } = this.state;
    const ordered = letter() as OrderedLetter;
    return this.stampApi.getDownloadPDFByTransactionId({ params: { transactionId: ordered.id } }).pipe(
      tap({
        next: () => (ordered.hasCome = true),
        error: (failure) => wasRefused(failure) && letter.set(undefined),
      }),
    );
  }
}
