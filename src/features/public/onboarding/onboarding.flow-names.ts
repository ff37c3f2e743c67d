/**
 * Names the flow, its steps and its own event; `as const` keeps them literal types.
 */
export const publicOnboarding = {
  moduleName: 'public/onboarding',
  flowName: 'onboarding',
  steps: {
    success: 'success',
    join: 'join',
    setPhoneBankingPin: 'setPhoneBankingPin',
    createUser: 'createUser',
    userCreated: 'userCreated',
  },
  events: { error: 'error' },
} as const;
