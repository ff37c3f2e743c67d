import { inject, Injectable } from '@angular/core';
import { catchError, forkJoin, map, type Observable, of, tap } from 'rxjs';

import { Account } from '#api/records/accounts/account';
import { Card, CardEnums } from '#api/records/credit-cards/card';

import { accountRow } from '../accounts/account-row';
import { AccountsPrivateApi } from '../accounts/api/accounts-private.api';
import { PayingAccount } from '../accounts/paying-account';
import { CardsPrivateApi } from '../cards/api/cards-private.api';
import { cardRow } from '../cards/card-row';
import type { Sum } from '../money/money';
import { type DetailRow } from '../rows/detail-rows.component';

/** A frozen or stopped card is still open, so its code decides wherever the bank sends one. */
const canPay = ({ cardStatusCode, status, statusDescription }: Card): boolean =>
  cardStatusCode
    ? cardStatusCode === CardEnums.CardStatusCode.NORMAL
    : statusDescription === 'ACTIVE' || status === CardEnums.Status.OPEN_0 || status === CardEnums.Status.OPEN_1;

/** Without a primary account nothing pays until the customer has chosen. */
export const primaryAccountPays = (): PayingAccount =>
  new PayingAccount({ preset: (offered) => offered.find(({ primary }) => primary) });

/** The payment method as a request names it: one of the two, never both. */
export const methodOf = (payer: PayingAccount) => ({ account: payer.account(), card: payer.card() });

/** What has paid, for a receipt. Customers pass receipts on, so a card shows its last digits only. */
export const paidFromRow = (label: string, { account, card }: { account?: Account; card?: Card } = {}): DetailRow => ({
  ...(card ? cardRow(card, label) : accountRow(label, account)),
  id: 'from',
});

/** The accounts and credit cards that can pay a bill or a fee. */
@Injectable({ providedIn: 'root' })
export class PaymentMethods {
  private readonly accountsApi = inject(AccountsPrivateApi);
  private readonly cardsApi = inject(CardsPrivateApi);

  /** Offers them to `payer`, with today's balances. When the cards fail to load, the accounts can still pay. */
  load(payer: PayingAccount, getHidden = false): Observable<unknown> {
    return forkJoin([
      this.accountsApi.getAccountsPrivate({ query: { getHidden } }),
      this.cardsApi.getCredit().pipe(catchError(() => of(payer.cards()))),
    ]).pipe(
      tap(([accounts, cards]) => {
        payer.offer(accounts);
        payer.offerCards(cards.filter(canPay));
      }),
    );
  }

  /**
   * The method for a request that only feeds a review. The bank would refuse one that can't pay, and the customer
   * would never reach the page that changes it; so it is named only if its balance is enough at this moment.
   */
  methodIfEnough(payer: PayingAccount, sum: Sum, getHidden = false): Observable<{ account?: Account; card?: Card }> {
    if (!payer.source()) return of({});
    return this.load(payer, getHidden).pipe(map(() => (payer.covers(sum) ? methodOf(payer) : {})));
  }
}
