/**
 * Names the rewards flow and its steps; as const keeps them literal, so a misspelt step fails to
 * compile.
 */
export const privateMuraRewards = {
  moduleName: 'private/mura-rewards',
  flowName: 'mura-rewards',
  steps: {
    summary: 'summary',
    nonMember: 'nonMember',
    redeemed: 'redeemed',
    selectCard: 'selectCard',
    selectCashbackAmount: 'selectCashbackAmount',
    comingSoon: 'comingSoon',
    failure: 'failure',
  },
  closedToLinks: true,
} as const;
