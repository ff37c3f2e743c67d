/*
 * Holds the rewards membership of one card and the redemption being built from its points. The
 * order of calls matters: loadMembership resets the state and sets the card that later requests
 * identify the member by, then startRedemption gives an empty redemption. Pages write the
 * receiving card and the points into it, postRewards sends them, and the receipt is fetched with
 * the id of the stored transaction. Apart from that, rewardsAction lets a card's page wait for its
 * loads before it enters a flow.
 */
import { computed, inject, Injectable, signal } from '@angular/core';
import { toObservable } from '@angular/core/rxjs-interop';
import { first, map, type Observable, tap } from 'rxjs';

import type { CardDetail } from '#api/records/credit-cards/card-details';
import { LoyaltyCashbackTransaction, type LoyaltyMembership, LoyaltyRewardCard } from '#api/records/rewards/loyalty';
import type { EventOf, FlowNames } from '#core/flows/journey';
import type { MfaCheckResult } from '#core/records/mfa.service';
import { FacadeStore } from '#core/records/response-store';
import { TransactionalUtil } from '#core/records/transactional-util';
import { CardsPrivateApi } from '#shared/cards/api/cards-private.api';
import { pageAction } from '#shared/page/page-action';
import type { PageLoad } from '#shared/page/page-load';
import { CustomerFacade } from '#shared/session/customer-facade';
import { LoginFacade } from '#shared/session/login.facade';

import { RewardsPrivateApi } from './api/rewards-private.api';
import { cashbackFor, takesCashback } from './cashback';

/** The redemption that the customer is putting together. */
export class Redemption {
  selectedEligibleCard?: LoyaltyRewardCard;
  /**
   * Written by the amount page just before postRewards, which reads it from here.
   */
  selectedRewardPoints = 0;
  readonly transaction = new FacadeStore<LoyaltyCashbackTransaction>();
}

class MuraRewardsState {
  redemption = new Redemption();
  selectedCardDetails?: CardDetail;
  /**
   * A signal, so that a computed reading the points follows an answer that comes late; the plain
   * fields beside it notify nobody.
   */
  readonly membership = signal<LoyaltyMembership | undefined>(undefined);
  hasGenericError = false;
}

/** The points that a card has earned. */
@Injectable({ providedIn: 'root' })
export class MuraRewardsFacade extends CustomerFacade<MuraRewardsState> {
  private readonly cardsApi = inject(CardsPrivateApi);
  private readonly loginFacade = inject(LoginFacade);
  private readonly rewardsApi = inject(RewardsPrivateApi);
  private readonly transactions = inject(TransactionalUtil);

  constructor() {
    super(() => new MuraRewardsState());
  }

  get selectedCardDetails(): CardDetail | undefined {
    return this.state.selectedCardDetails;
  }
  get loyaltyReward(): LoyaltyMembership | undefined {
    return this.state.membership();
  }
  get redemption(): Redemption {
    return this.state.redemption;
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
    // A member without a total has 0 points, while undefined means not loaded or not joined.
    return !membership || membership.nativeError2008 ? undefined : (membership.totalPoints ?? 0);
  }

  /** Every load starts clean: neither the points nor the failure of an earlier one are left. */
  loadMembership(card: CardDetail): Observable<LoyaltyMembership> {
    this.reset();
    // Captured after the reset. If a second load starts before this one has answered, this answer
    // still goes to its own state object and not to whatever this.state returns by then.
    const { state } = this;
    // Has to precede the request, because member() reads the card while the parameters are built.
    state.selectedCardDetails = card;
    return this.cardsApi
      .getRewardsMembershipDetailsByMembershipNumberAndNationalId({ params: this.member() })
      .pipe(
        tap({ next: (membership) => state.membership.set(membership), error: () => (state.hasGenericError = true) }),
      );
  }

  /** Forgets card, points and receipt. */
  startRedemption(): void {
    // A new object instead of cleared fields: a page that holds the former redemption keeps its
    // values, and the loaded membership stays.
    this.state.redemption = new Redemption();
  }

  /**
   * Cards without a positive multiple and ratio are dropped, so the later divisions by both have a
   * divisor above zero.
   */
  getEligibleCards(): Observable<LoyaltyRewardCard[]> {
    return this.rewardsApi
      .getRewardsCashbackEligibleCardsByMembershipNumberAndNationalId({ params: this.member() })
      .pipe(map((cards) => cards.filter(takesCashback)));
  }

  postRewards(): Observable<MfaCheckResult> {
    const { selectedEligibleCard: card, selectedRewardPoints: points, transaction } = this.redemption;
    // The amount is derived here from points and ratio: 1,200 points at 20 points each give 60.
    // The redemption's own store goes along with the body, and the receipt page and the PDF
    // request read the transaction from it.
    const body = new LoyaltyCashbackTransaction({
      ...this.member(),
      first4Digits: card?.first4Digits,
      last4Digits: card?.last4Digits,
      amountPoints: points,
      amountSar: cashbackFor(points, card),
    });
    return this.transactions.run({ ...this.rewardsApi.cashback, body, store: transaction });
  }

  /**
   * Needs a stored transaction; before postRewards has delivered one, the id is undefined.
   */
  getRewardsPdfByTransactionId(): Observable<Blob> {
    return this.rewardsApi.cashback.receipt(this.redemption.transaction.value?.id);
  }

  private member() {
    return {
      membershipNumber: `${this.selectedCardDetails?.membershipNumber}`,
      nationalId: `${this.loginFacade.userDataResponse.value?.nationalIdNumber}`,
    };
  }
}

/** For a card's page: sends `event` once its `loads` have ended. Points that are still on their way haven't failed. */
export function rewardsAction<Flow extends FlowNames>(flow: Flow, event: EventOf<Flow>, ...loads: PageLoad[]) {
  // toObservable needs an injection context, so call rewardsAction from a field initialiser or
  // constructor. With no loads, every() is true and nothing is waited for; first(Boolean) skips
  // the false values and completes at the first true.
  const isReady$ = toObservable(computed(() => loads.every((load) => !load.isLoading())));
  return pageAction(() => isReady$.pipe(first(Boolean)), { flow, next: event });
}
