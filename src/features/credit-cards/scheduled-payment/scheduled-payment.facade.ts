import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';

import { Card } from '#api/records/credit-cards/card';
import { CardDetail } from '#api/records/credit-cards/card-details';
import { CardChangePaymentMethod, CardPaymentMethods } from '#api/records/credit-cards/payments';
import { CardServiceFacade } from '#shared/cards/card-service.facade';

import { CreditCardsPrivateApi } from '../api/credit-cards-private.api';
import { CreditCardServiceState } from '../credit-card-service.facade';

/** All that the bank is told of the card. */
// prettier-ignore
const sentFields = [
  'balance', 'cardLevelLimit', 'cardLimit', 'cardType', 'city', 'expiryDate', 'hidden', 'holderName', 'id', 'locked',
  'mobileNumber1', 'nickName', 'number', 'primary', 'productId', 'status', 'statusDescription', 'type',
] as const;

/** How much of a card's debt the bank collects each month. */
@Injectable({ providedIn: 'root' })
export class ScheduledPaymentFacade extends CardServiceFacade<CreditCardServiceState> {
  private readonly api = inject(CreditCardsPrivateApi);

  constructor() {
    super(() => new CreditCardServiceState());
  }

  getPaymentMethods(): Observable<CardPaymentMethods[]> {
    return this.api.getPaymentMethods();
  }

  /** It needs no second factor, and sending it twice does no harm. */
  postPaymentMethod(newPaymentMethod: string | undefined): Observable<CardDetail> {
    const card = new Card(Object.fromEntries(sentFields.map((field) => [field, this.selectedCard[field]])));
    return this.api.postPaymentMethods({ body: new CardChangePaymentMethod({ card, newPaymentMethod }) });
  }
}
