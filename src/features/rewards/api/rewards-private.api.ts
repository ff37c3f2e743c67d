import { Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';

import { LoyaltyCashbackTransaction, LoyaltyRewardCard } from '#api/records/rewards/loyalty';
import { type ApiCallOptions, listOf } from '#core/http/json-request';
import { RestApi } from '#core/http/rest-api';

/** Turns reward points into cashback. The points themselves are asked for with their card. */
@Injectable({ providedIn: 'root' })
export class RewardsPrivateApi extends RestApi {
  protected readonly path = '/private/v1/cards/rewards';

  readonly cashback = this.twoPhase(LoyaltyCashbackTransaction, '/cashback');

  /** The cashbacks that wait for their confirmation don't lie below their resource. */
  getRewardsAlive(options?: ApiCallOptions): Observable<LoyaltyCashbackTransaction[]> {
    return this.send('GET', '/alive', options).pipe(map(listOf(LoyaltyCashbackTransaction)));
  }
  getRewardsCashbackEligibleCardsByMembershipNumberAndNationalId(
    options: ApiCallOptions,
  ): Observable<LoyaltyRewardCard[]> {
    return this.send('GET', '/cashback/eligible_cards/{{membershipNumber}}/{{nationalId}}', options).pipe(
      map(listOf(LoyaltyRewardCard)),
    );
  }
}
