/*
 * Connects the rewards steps with the code behind them. The page keys are the step names from
 * privateMuraRewards, so a new step needs an entry here as well as a handler in the flow. The
 * imports sit inside functions, which keeps flow, texts and pages out of the initial load until
 * they are called for.
 */
import { journey } from '#core/flows/journey';

import { privateMuraRewards } from './rewards.flow-names';

export const rewardsJourney = journey(privateMuraRewards, {
  flow: () => import('./rewards.flow').then((m) => m.PrivateMuraRewardsFlow),
  texts: { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  pages: {
    summary: () => import('./pages/rewards-summary.component').then((m) => m.RewardsSummaryComponent),
    nonMember: () => import('./pages/non-member.component').then((m) => m.NonMemberComponent),
    selectCard: () => import('./pages/select-card.component').then((m) => m.SelectRewardCardComponent),
    selectCashbackAmount: () =>
      import('./pages/select-cashback-amount.component').then((m) => m.SelectCashbackAmountComponent),
    redeemed: () => import('./pages/points-redeemed.component').then((m) => m.PointsRedeemedComponent),
    failure: () => import('./pages/rewards-failure.component').then((m) => m.RewardsFailureComponent),
    comingSoon: () => import('./pages/rewards-coming-soon.component').then((m) => m.RewardsComingSoonComponent),
  },
});
