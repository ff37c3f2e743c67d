import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { LoyaltyCashbackTransaction, LoyaltyRewardCard } from '#api/records/rewards/loyalty';
import { type ApiCallOptions, listOf } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** Turns reward points into cashback. The points themselves are asked for with their card. */
@Injectable({ providedIn: 'root' })
export class RewardsPrivateApi extends RestApi {
  protected readonly path = '/private/v1/cards/rewards/cashback';

  readonly cashback = this.twoPhase(LoyaltyCashbackTransaction);

  getEligibleCards(options: ApiCallOptions): Observable<LoyaltyRewardCard[]> {
    return this.send('GET', '/eligible_cards/{{membershipNumber}}/{{nationalId}}', options).pipe(
      map(listOf(LoyaltyRewardCard)),
    );
  }
}
