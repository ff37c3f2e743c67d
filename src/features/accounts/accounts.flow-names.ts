/** One account: its details, and the result pages of what the customer does there. */
export const privateAccounts = {
  moduleName: 'private/accounts',
  flowName: 'accounts',
  steps: {
    details: 'details',
    cancellationRequestSubmitted: 'cancellationRequestSubmitted',
    deleteStandingOrderConfirmation: 'deleteStandingOrderConfirmation',
  },
} as const;
