/**
 * Names the sign-up flow and its two steps, credentials and result.
 */
export const publicSignup = {
  moduleName: 'public/signup',
  flowName: 'signup',
  steps: {
    createCredentials: 'createCredentials',
    userCreated: 'userCreated',
  },
} as const;
