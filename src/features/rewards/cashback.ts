import type { Amount } from '#api/records/common/amount';
import { LoyaltyRewardCard } from '#api/records/rewards/loyalty';
import { amountOf } from '#shared/money/money';
import { cardNumber } from '#shared/wording/account-number';

type Terms = Pick<LoyaltyRewardCard, 'cashbackEligible' | 'maxPointsLimit' | 'multiplesRedeemable' | 'pointsRatio'>;

export const takesCashback = ({ cashbackEligible, multiplesRedeemable = 0, pointsRatio = 0 }: Terms): boolean =>
  !!cashbackEligible && multiplesRedeemable > 0 && pointsRatio > 0;

/** The bank takes whole multiples, or the card's limit itself. */
export function mostPoints(total: number, { maxPointsLimit = Infinity, multiplesRedeemable = 1 }: Terms): number {
  return maxPointsLimit < total ? maxPointsLimit : Math.trunc(total / multiplesRedeemable) * multiplesRedeemable;
}

export const cashbackFor = (points: number, card: Terms | undefined): Amount =>
  amountOf(card?.pointsRatio ? points / card.pointsRatio : 0);

export const figure = (number = 0): string => number.toLocaleString('en-US');

/** Product and last digits. The marks keep the groups in their order in Arabic. */
export const rewardCardName = ({ cardType = '', last4Digits }: Partial<LoyaltyRewardCard> = {}): string =>
  `${cardType} \u2066${cardNumber(last4Digits)}\u2069`.trim();
