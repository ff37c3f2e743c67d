import { inject, Injectable, signal } from '@angular/core';
import { filter, forkJoin, map, type Observable, of } from 'rxjs';

import { Card } from '#api/records/credit-cards/card';
import type { CardDetail } from '#api/records/credit-cards/card-details';
import type { DebitCard } from '#api/records/debit-cards/card';
import { type AppleEncryptedPassData, AppleEncryptedPassRequest } from '#api/records/debit-cards/wallet';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { CardsPrivateApi } from '#shared/cards/api/cards-private.api';
import { type AnyCard, isPrepaid, isSameCard, withDetails } from '#shared/cards/card';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';
import { CustomerFacade } from '#shared/session/customer-facade';

import { type CardModel, toCardModel } from './cards.types';
import { debitCardMenuOptions } from './debit-cards.options';
import { FreezeCardFacade } from './freeze/freeze-card.facade';

const { ViewCard } = MenuOptionIds.Accounts.Cards;

class CardsState {
  readonly selectedCard = signal<CardModel | undefined>(undefined);
  /** Something may have changed the selected card since it was loaded. */
  isOutdated = false;
  /** The prepaid card that a link names, until it has arrived. */
  linkedCardId?: string;
}

/** The customer's debit and prepaid cards, and the one that the hub shows. */
@Injectable({ providedIn: 'root' })
export class CardsFacade extends CustomerFacade<CardsState> {
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly cardsApi = inject(CardsPrivateApi);
  private readonly freezeFacade = inject(FreezeCardFacade);
  private readonly menuOptions = inject(MenuOptionsFacade);

  constructor() {
    super(() => new CardsState());
  }

  get selectedCard(): CardModel | undefined {
    return this.state.selectedCard();
  }

  select(card: AnyCard): CardModel {
    const entry = toCardModel(card);
    this.state.selectedCard.set(entry);
    this.state.isOutdated = false;
    this.state.linkedCardId = undefined;
    return entry;
  }

  /** The next `loadSelectedCard` asks the bank. */
  markOutdated(): void {
    this.state.isOutdated = true;
  }

  /** A link names a prepaid card, and perhaps the account that it is looked at from. */
  selectLinked(cardId: string, accountId?: string): void {
    this.state.linkedCardId = cardId;
    if (accountId) this.accountsFacade.selectById(Number(accountId)).subscribe();
  }

  /** Debit cards first. */
  loadCards(): Observable<CardModel[]> {
    return this.freezeFacade.afterFreeze(() => poolOf(this.cardsApi.getDebit(), this.cardsApi.getCredit()));
  }

  loadCardsByAccountNumber(accountNumber: string): Observable<CardModel[]> {
    const options = { params: { accountNumber } };
    return poolOf(
      this.cardsApi.getDebitByAccountNumber(options),
      this.cardsApi.getCreditAccountNumberByAccountNumber(options),
    );
  }

  /** Of the selected card. It ends empty when the bank has put another one in its place. */
  loadCardDetails(): Observable<CardDetail> {
    const card = this.selectedCard?.model as Card;
    return this.getDetails(`${card.id}`).pipe(filter((details) => isSameCard(card, details)));
  }

  /** The selected card as it is now; none if the bank no longer lists it. */
  loadSelectedCard(): Observable<CardModel | undefined> {
    const { isOutdated, linkedCardId } = this.state;
    const known = this.selectedCard;
    if (linkedCardId) {
      // A link opens no card that the list would not show. The same address knows credit cards, too.
      const isShown = this.menuOptions.getEnabledFeatures(debitCardMenuOptions, ViewCard.ViewPrepaid);
      return this.getDetails(linkedCardId).pipe(
        map((details) => withDetails(new Card({ isPrepaid: true }), details)),
        map((card) => (isShown && card.isPrepaid ? this.select(card) : undefined)),
      );
    }
    if (!known || !isOutdated) return of(known);
    return this.loadCards().pipe(
      map((cards) => cards.find(({ model }) => isSameCard(model, known.model))),
      map((found) => found && this.select(found.model)),
    );
  }

  /** What the phone's wallet needs to add a card; `data` is what the wallet hands out for that. */
  getApplePayEncrypted(cardId: string, data: object): Observable<AppleEncryptedPassData> {
    return this.cardsApi.getCreditApplePayEncryptedByCardId(passRequest({ cardId }, data));
  }
  getApplePayEncryptedDebit(cardId: string, data: object): Observable<AppleEncryptedPassData> {
    return this.cardsApi.getDebitApplePayEncryptedByCardId(passRequest({ cardId }, data));
  }
  getApplePayEncryptedWithoutCardId(
    appNumber: string,
    logoId: string,
    data: object,
  ): Observable<AppleEncryptedPassData> {
    return this.cardsApi.getCreditApplePayEncryptedNewCardByAppNumberAndLogoId(
      passRequest({ appNumber, logoId }, data),
    );
  }

  private getDetails(cardId: string): Observable<CardDetail> {
    return this.cardsApi.getCreditByCardId({ params: { cardId } });
  }
}

const passRequest = (params: Record<string, string>, data: object) => ({
  params,
  body: new AppleEncryptedPassRequest(data),
});

function poolOf(debit$: Observable<DebitCard[]>, credit$: Observable<Card[]>): Observable<CardModel[]> {
  return forkJoin([debit$, credit$]).pipe(
    map(([debit, credit]) => [...debit, ...credit.filter(isPrepaid)].map(toCardModel)),
  );
}
