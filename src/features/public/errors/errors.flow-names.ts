export const publicErrors = {
  moduleName: 'public/errors',
  flowName: 'errors',
  steps: { rootedPhone: 'rootedPhone' },
} as const;

export const publicInactiveAccount = {
  moduleName: 'public/inactiveAccount',
  flowName: 'inactiveAccount',
  steps: { inactiveAccount: 'inactiveAccount' },
} as const;

export const somethingWentWrong = {
  moduleName: 'public/somethingWentWrong',
  flowName: 'somethingWentWrong',
  steps: { error: 'error' },
} as const;
