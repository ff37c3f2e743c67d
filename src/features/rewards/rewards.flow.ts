/*
 * Steers the customer from the points through card and amount to the receipt. On start the facade
 * must already hold the outcome of loadMembership, and this decides between failure, invitation
 * and the normal beginning. After that, a handler named after the step turns the page's events
 * into moves; names it doesn't test for have no effect.
 */
import { inject } from '@angular/core';

import { type FlowAnswer, FlowBase } from '#core/flows/flow-base';
import { type FlowData, type FlowEvent, FlowEvents, Transition } from '#core/flows/flow-events';
import { FlowOf } from '#core/flows/flow-of';
import { privateCreditCards } from '#features/credit-cards/credit-cards.flow-names';

import { MuraRewardsFacade } from './mura-rewards.facade';
import { privateMuraRewards } from './rewards.flow-names';

const { steps } = privateMuraRewards;

@FlowOf(privateMuraRewards)
export class PrivateMuraRewardsFlow extends FlowBase {
  private readonly facade = inject(MuraRewardsFacade);

  /** The card's page has loaded the membership. */
  override start(data: FlowData): Promise<FlowAnswer> {
    const { hasGenericError, loyaltyReward, needsActivation } = this.facade;
    // Drops the card and points of an earlier visit; the membership read above is untouched.
    this.facade.startRedemption();
    // Comes before the activation check, because needsActivation is also false when no membership
    // was loaded.
    if (hasGenericError || !loyaltyReward)
      return Promise.resolve({ name: steps.failure, transition: Transition.Forward });
    return needsActivation
      ? Promise.resolve({ name: steps.nonMember, transition: Transition.Forward })
      : super.start(data);
  }

  summaryProcess({ name }: FlowEvent): void {
    if (name === steps.selectCard || name === steps.nonMember || name === steps.failure) this.goForward(name);
    if (name === FlowEvents.Back) this.endFlow();
  }

  selectCardProcess({ name }: FlowEvent): void {
    if (name === steps.selectCashbackAmount || name === steps.failure) this.goForward(name);
    if (name === FlowEvents.Back) this.goBack(steps.summary);
    if (name === FlowEvents.Cancel) this.endFlow();
  }

  selectCashbackAmountProcess({ name, data }: FlowEvent): void {
    // The data has to be passed on, as it carries the reason for the failure page.
    if (name === steps.redeemed || name === steps.failure) this.goForward(name, data);
    if (name === FlowEvents.Back) this.goBack(steps.selectCard);
    if (name === FlowEvents.Cancel) this.endFlow();
  }

  redeemedProcess({ name }: FlowEvent): void {
    if (name === steps.failure) this.goForward(name);
    // Points are already spent here, so Back leaves the flow instead of returning to the amount.
    if (name === FlowEvents.Back) this.leaveFor(privateCreditCards);
  }

  failureProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Cancel || name === FlowEvents.Back) this.leaveFor(privateCreditCards);
  }

  nonMemberProcess({ name }: FlowEvent): void {
    if (name === FlowEvents.Back) this.endFlow();
  }

  /**
   * Shares the invitation's handling: Back ends the flow.
   */
  comingSoonProcess(event: FlowEvent): void {
    this.nonMemberProcess(event);
  }
}
