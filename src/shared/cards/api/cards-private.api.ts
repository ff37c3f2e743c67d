import { type ApiCallOptions, listOf, one } from '#core/http/json-request';
import { Card } from '#api/records/credit-cards/card';
import { CardDetail } from '#api/records/credit-cards/card-details';
import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';
import { RestApi } from '#core/http/rest-api';

/** The customer's credit and prepaid cards. */
@Injectable({ providedIn: 'root' })
export class CardsPrivateApi extends RestApi {
  protected readonly path = '/private/v1/cards';

  getCredit(options?: ApiCallOptions): Observable<Card[]> {
    return this.send('GET', '/credit', options).pipe(map(listOf(Card)));
  }
  getCreditByCardId(options: ApiCallOptions): Observable<CardDetail> {
    return this.send('GET', '/credit/{{cardId}}', options).pipe(map(one(CardDetail)));
  }
}
