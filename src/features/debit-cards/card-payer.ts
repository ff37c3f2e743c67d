import { inject, Injectable } from '@angular/core';
import { catchError, forkJoin, map, type Observable, of } from 'rxjs';

import type { Account } from '#api/records/accounts/account';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { CardsPrivateApi } from '#shared/cards/api/cards-private.api';
import { type AnyCard, isDebit } from '#shared/cards/card';
import { endsSession } from '#shared/page/failures';

/** Finds the account that pays for a new card in the place of one that the customer has. */
@Injectable({ providedIn: 'root' })
export class CardPayer {
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly cardsApi = inject(CardsPrivateApi);

  /**
   * The primary one of the accounts that a debit card is linked to, with its balance as it is now. Of other cards the
   * bank doesn't say, and an order goes on without an answer: nothing then names an account.
   */
  find(card: AnyCard): Observable<Account | undefined> {
    if (!isDebit(card)) return of(undefined);
    return forkJoin([
      this.cardsApi.getDebitLinkedAccountsById({ params: { id: `${card.id}` } }),
      this.accountsFacade.getAccounts(false),
    ]).pipe(
      map(([linked, accounts]) => {
        const payer = linked.find(({ primary }) => primary);
        return accounts.find(({ number }) => number && number === payer?.accountNumber);
      }),
      catchError((failure: unknown) => {
        if (endsSession(failure)) throw failure;
        return of(undefined);
      }),
    );
  }
}
