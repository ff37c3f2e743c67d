export const publicOnboarding = {
  moduleName: 'public/onboarding',
  flowName: 'onboarding',
  steps: {
    success: 'success',
    join: 'join',
    createUser: 'createUser',
    setPhoneBankingPin: 'setPhoneBankingPin',
    userCreated: 'userCreated',
  },
  events: { error: 'error' },
} as const;
