import { computed, signal } from '@angular/core';
import { type Observable, tap } from 'rxjs';

import { type Account, AccountEnums } from '#api/records/accounts/account';
import type { Amount } from '#api/records/common/amount';
import { Card } from '#api/records/credit-cards/card';

import { isSameCard } from '../cards/card';
import { amountOf, covers, readAmount, RIYAL, type Sum } from '../money/money';
import { isSameAccount } from './account-kinds';

/** What money can be taken from. */
export type PaymentSource = Account | Card;

export interface PayingAccountRules {
  /** Which accounts can be chosen; by default the active ones in riyals. It may read signals. */
  offers?: (account: Account) => boolean;
  /** The account until the customer chooses; by default the primary one, else the first. */
  preset?: (offered: readonly Account[]) => Account | undefined;
}

export const isActive = ({ status, statusDescription }: Account): boolean =>
  status === AccountEnums.Status.ACTIVE || statusDescription === 'Active';
export const isActiveInRiyals = (account: Account): boolean => isActive(account) && account.balance?.currency === RIYAL;
export const primaryOrFirst = (offered: readonly Account[]): Account | undefined =>
  offered.find(({ primary }) => primary) ?? offered[0];

export const isCard = (source: PaymentSource | undefined): source is Card => source instanceof Card;
/** What can be spent. The `balance` of a credit card is what is owed on it, so its available credit comes first. */
export function fundsOf(source: PaymentSource | undefined): Amount | undefined {
  const credit = isCard(source) ? readAmount(source.availableCredit) : undefined;
  return credit === undefined ? source?.balance : amountOf(credit, source?.balance?.currency);
}
export const isSameSource = (one: PaymentSource, other: PaymentSource | undefined): boolean =>
  isCard(one) ? isCard(other) && isSameCard(one, other) : !isCard(other) && isSameAccount(one, other);

/**
 * The account or card that a payment is taken from. A facade keeps it in its state and `app-paying-account` shows it,
 * so the page and the request cannot name different ones. The choice outlives a reload and takes the new balance.
 */
export class PayingAccount {
  private readonly allAccounts = signal<readonly Account[] | undefined>(undefined);
  private readonly allCards = signal<readonly Card[]>([]);
  private readonly choice = signal<PaymentSource | undefined>(undefined);

  /** The accounts that can be chosen; `undefined` until a list has come. */
  readonly accounts = computed(() => this.allAccounts()?.filter(this.rules.offers ?? isActiveInRiyals));
  readonly cards = this.allCards.asReadonly();
  /** What pays: the customer's choice while it is on offer, else the preset. */
  readonly source = computed<PaymentSource | undefined>(() => {
    const accounts = this.accounts() ?? [];
    const choice = this.choice();
    const chosen = [...accounts, ...this.cards()].find((source) => isSameSource(source, choice));
    return chosen ?? (this.rules.preset ?? primaryOrFirst)(accounts);
  });
  /** The source as a request names it: `account` or `card`, never both. */
  readonly account = computed(() => (isCard(this.source()) ? undefined : (this.source() as Account | undefined)));
  readonly card = computed(() => (isCard(this.source()) ? (this.source() as Card) : undefined));

  constructor(private readonly rules: PayingAccountRules = {}) {}

  /** Takes a new list of accounts; the rule picks from it. */
  offer(accounts: readonly Account[]): void {
    this.allAccounts.set(accounts);
  }

  /** Offers these cards below the accounts, all of them. */
  offerCards(cards: readonly Card[]): void {
    this.allCards.set(cards);
  }

  /** The same request, offering the accounts of its response: made for a page's load. */
  load(accounts$: Observable<Account[]>): Observable<Account[]> {
    return accounts$.pipe(tap((accounts) => this.offer(accounts)));
  }

  /** Works before the list has come, too. `undefined` goes back to the preset. */
  choose(source: PaymentSource | undefined): void {
    this.choice.set(source);
  }

  /** Whether the source's balance is enough. False without a source, and for an amount in another currency. */
  covers(sum: Sum): boolean {
    return covers(fundsOf(this.source()), sum);
  }
}
