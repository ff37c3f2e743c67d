import { inject, Injectable } from '@angular/core';
import { type Observable, tap } from 'rxjs';

import { Amount } from '#api/records/common/amount';
import { DebitCard } from '#api/records/debit-cards/card';
import { DebitCardEcommerce, DebitCardLinkAccounts, type LinkedAccount } from '#api/records/debit-cards/services';
import type { TransactionResult } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { accountRow } from '#shared/accounts/account-row';
import { CardsPrivateApi } from '#shared/cards/api/cards-private.api';
import { amountOf, RIYAL } from '#shared/money/money';
import type { DetailRow } from '#shared/rows/detail-rows.component';
import { CustomerFacade } from '#shared/session/customer-facade';

import { CardsFacade } from '../cards.facade';

/** The bank links the gold account by itself, and knows it by this name. */
const GOLD_ACCOUNT = 'Gold Account';

export const isShownAccount = ({ shortName }: LinkedAccount): boolean => shortName !== GOLD_ACCOUNT;

/** A new limit keeps the form of the old one, and is written without separators. */
function limitLike(old: Amount | undefined, value: number): Amount {
  const { currency = RIYAL, customDisplay, decimals = 2 } = old ?? {};
  return new Amount({
    currency,
    customDisplay,
    decimals,
    value,
    display: value.toFixed(Number.isInteger(value) ? 0 : 2),
  });
}

class DebitCardState {
  lastChange: 'limit' | 'linked' | 'unlinked' = 'limit';
  /** The new limit, or the account. */
  changedRow?: DetailRow;
}

/** The limits and the accounts of the debit card that the hub shows. */
@Injectable({ providedIn: 'root' })
export class DebitCardFacade extends CustomerFacade<DebitCardState> {
  private readonly cardsApi = inject(CardsPrivateApi);
  private readonly cardsFacade = inject(CardsFacade);
  private readonly transactions = inject(TransactionalUtil);

  constructor() {
    super(() => new DebitCardState());
  }

  get selectedCard(): DebitCard {
    return this.cardsFacade.selectedCard?.model as DebitCard;
  }

  /** What the success page tells of. */
  get lastChange(): DebitCardState['lastChange'] {
    return this.state.lastChange;
  }
  get changedRow(): DetailRow | undefined {
    return this.state.changedRow;
  }

  updateDebitCardLimit(value: number): Observable<unknown> {
    const body = this.changed({
      posTransactionLimit: limitLike(this.selectedCard.posTransactionLimit, value),
    });
    return this.cardsApi
      .postDebitChangeLimit({ body })
      .pipe(
        tap(() => this.keepLimit(body, 'private.debitCard.cardLimit.fields.spendingLimit', body.posTransactionLimit)),
      );
  }

  updateECommerceLimit(value: number): Observable<unknown> {
    const body = this.changed({ ecommerceLimit: limitLike(this.selectedCard.ecommerceLimit, value) });
    return this.cardsApi
      .patchDebitEcommerceChangeDailyLimit({ body })
      .pipe(
        tap(() => this.keepLimit(body, 'private.debitCard.cardLimit.fields.pos_eCommerce_limit', body.ecommerceLimit)),
      );
  }

  /** The request names the wanted state, so that a repeat cannot flip it back. */
  postEcommerceStatus(ecommerceStatus: boolean): Observable<TransactionResult<DebitCardEcommerce>> {
    const card = this.changed({ ecommerceStatus });
    return this.transactions
      .run({ ...this.cardsApi.debit.ecommerceStatus, body: new DebitCardEcommerce({ alreadyExecuted: false, card }) })
      .pipe(tap(({ isSuccessMfa }) => isSuccessMfa && this.keep(card)));
  }

  loadLinkedAccounts(): Observable<LinkedAccount[]> {
    return this.cardsApi.getDebitLinkedAccountsById({ params: { id: `${this.selectedCard.id}` } });
  }

  /** The bank takes the whole list, so `all` must still hold the accounts that are not shown. */
  doLinkOrUnlinkAccount(
    account: LinkedAccount,
    all: readonly LinkedAccount[],
  ): Observable<TransactionResult<DebitCardLinkAccounts>> {
    const accountIdsToLink = all
      .filter(({ id, linked }) => (id === account.id ? !linked : linked))
      .map(({ id }) => `${id}`);
    const body = new DebitCardLinkAccounts({
      alreadyExecuted: false,
      accountIdsToLink,
      cardIndex: this.selectedCard.id,
    });
    this.state.lastChange = account.linked ? 'unlinked' : 'linked';
    this.state.changedRow = accountRow('private.debitCard.common.accountName', {
      nickName: account.shortName,
      number: account.accountNumber,
    });
    return this.transactions.run({ ...this.cardsApi.debit.linkAccounts, body });
  }

  /** A copy to send. Should its answer be lost, the card is loaded again before it is shown. */
  private changed(change: object): DebitCard {
    this.cardsFacade.markOutdated();
    return new DebitCard({ ...this.selectedCard.json(), ...change });
  }

  private keepLimit(card: DebitCard, label: string, limit?: Amount): void {
    this.state.lastChange = 'limit';
    this.state.changedRow = { label, value: amountOf(limit?.value ?? 0, limit?.currency) };
    this.keep(card);
  }

  private keep(card: DebitCard): void {
    this.cardsFacade.select(card);
    this.cardsFacade.markOutdated(); // an earlier change whose answer was lost is not in this copy
  }
}
