/*
 * Sends a credit card's new mobile number to the bank as a transaction. The page first loads the
 * card's details through `getInsurancePlanStatus` and then passes their `city` to
 * `createNewCardChangeNumber`. Both methods work on `selectedCard`, so a card has to be selected
 * before either is called.
 */
import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';

import { Card } from '#api/records/credit-cards/card';
import { CardDetail } from '#api/records/credit-cards/card-details';
import { CardChangePhoneNumber } from '#api/records/credit-cards/services';
import { FacadeStore } from '#core/records/response-store';
import type { TransactionResult } from '#core/records/transaction-call';
import { TransactionalUtil } from '#core/records/transactional-util';
import { CardServiceFacade } from '#shared/cards/card-service.facade';

import { CreditCardsPrivateApi } from '../api/credit-cards-private.api';
import { CreditCardServiceState } from '../credit-card-service.facade';
import { CreditCardsFacade } from '../credit-cards.facade';

class CardMobileChangeState extends CreditCardServiceState {
  readonly change = new FacadeStore<CardChangePhoneNumber>();
}

/** Changes the number that gets a card's purchase codes. */
@Injectable({ providedIn: 'root' })
export class CardMobileChangeFacade extends CardServiceFacade<CardMobileChangeState> {
  private readonly api = inject(CreditCardsPrivateApi);
  private readonly creditCards = inject(CreditCardsFacade);
  private readonly transactions = inject(TransactionalUtil);

  constructor() {
    // The state comes as a function, so the base class decides when one is made.
    super(() => new CardMobileChangeState());
  }

  getInsurancePlanStatus(): Observable<CardDetail> {
    return this.creditCards.getInsurancePlanStatus(this.selectedCard);
  }

  /** The number goes as it was typed, without the country's prefix. The bank wants the card with its `city`. */
  createNewCardChangeNumber(
    newPhoneNumber: string,
    city: string | undefined,
  ): Observable<TransactionResult<CardChangePhoneNumber>> {
    // The copy leaves the selected card as it was. `city` stands last in the spread, so it
    // replaces the one the card had, even when it is undefined.
    const card = new Card({ ...this.selectedCard.json(), city });
    const body = new CardChangePhoneNumber({ alreadyExecuted: false, card, newPhoneNumber });
    // The spread brings the endpoint's own settings; the body and the store are added for this
    // call.
    return this.transactions.run({ ...this.api.changePhoneNumber, body, store: this.state.change });
  }
}
