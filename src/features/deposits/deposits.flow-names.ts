/**
 * Names the module, flow and steps; `as const` keeps them as literal types for flows and journeys.
 */
export const timeDeposit = {
  moduleName: 'private/timeDeposit',
  flowName: 'timeDeposit',
  steps: { timeDepositAccounts: 'timeDepositAccounts' },
} as const;

/** Accounts whose proceeds go to charity. */
export const beneva = {
  moduleName: 'private/beneva',
  flowName: 'beneva',
  steps: { benevaAccounts: 'benevaAccounts' },
} as const;
