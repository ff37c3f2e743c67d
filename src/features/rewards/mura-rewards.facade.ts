import { inject, Injectable, signal } from '@angular/core';
import { type Observable, tap } from 'rxjs';

import type { CardDetail } from '#api/records/credit-cards/card-details';
import type { LoyaltyMembership } from '#api/records/rewards/loyalty';
import { CardsPrivateApi } from '#shared/cards/api/cards-private.api';
import { CustomerFacade } from '#shared/session/customer-facade';
import { LoginFacade } from '#shared/session/login.facade';

class MuraRewardsState {
  selectedCardDetails?: CardDetail;
  readonly membership = signal<LoyaltyMembership | undefined>(undefined);
  hasGenericError = false;
}

/** The points that a card has earned. */
@Injectable({ providedIn: 'root' })
export class MuraRewardsFacade extends CustomerFacade<MuraRewardsState> {
  private readonly cardsApi = inject(CardsPrivateApi);
  private readonly loginFacade = inject(LoginFacade);

  constructor() {
    super(() => new MuraRewardsState());
  }

  get selectedCardDetails(): CardDetail | undefined {
    return this.state.selectedCardDetails;
  }
  get hasGenericError(): boolean {
    return this.state.hasGenericError;
  }
  /** The customer has not joined the programme yet. */
  get needsActivation(): boolean {
    return !!this.state.membership()?.nativeError2008;
  }
  /** Absent until a member's points have come. */
  get totalRewardPoints(): number | undefined {
    const membership = this.state.membership();
    return !membership || membership.nativeError2008 ? undefined : (membership.totalPoints ?? 0);
  }

  /** Every load starts clean: neither the points nor the failure of an earlier one are left. */
  loadMembership(card: CardDetail): Observable<LoyaltyMembership> {
    this.reset();
    const { state } = this;
    state.selectedCardDetails = card;
    const params = {
      membershipNumber: `${card.membershipNumber}`,
      nationalId: `${this.loginFacade.userDataResponse.value?.nationalIdNumber}`,
    };
    return this.cardsApi
      .getRewardsMembershipDetailsByMembershipNumberAndNationalId({ params })
      .pipe(
        tap({ next: (membership) => state.membership.set(membership), error: () => (state.hasGenericError = true) }),
      );
  }
}
