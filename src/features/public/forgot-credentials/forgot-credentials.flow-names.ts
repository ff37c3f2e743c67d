export const publicForgotCredentials = {
  moduleName: 'public/forgotCredentials',
  flowName: 'forgotCredentials',
  steps: {
    credentialOptions: 'credentialOptions',
    iqama: 'iqama',
    verify: 'verify',
    success: 'success',
    new: 'new',
    reset: 'reset',
  },
  events: {
    backToReturnLoginOrResetPass: 'backToReturnLoginOrResetPass',
  },
} as const;
