/**
 * Names the flow, its module and its single step.
 */
export const noNetworkError = {
  moduleName: 'public/noNetwork',
  flowName: 'nonetwork',
  steps: { nonetwork: 'nonetwork' },
} as const;
