/**
 * Names the residential finance flow and steps as literal types.
 */
export const privateResidentialFinance = {
  moduleName: 'private/residentialFinance',
  flowName: 'residentialFinance',
  steps: { details: 'details', requests: 'requests', applyFinance: 'applyFinance' },
} as const;
