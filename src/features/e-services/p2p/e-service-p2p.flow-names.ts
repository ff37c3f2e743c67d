/** Subscribes the customer to payments by mobile number. */
export const register = {
  moduleName: 'private/e-service-p2p',
  flowName: 'e-service-p2p-register',
  steps: { registerP2pMain: 'registerP2pMain', reviewP2p: 'reviewP2p', success: 'success' },
  events: { done: 'done' },
} as const;

/** Shows the subscription and ends it. */
export const manage = {
  moduleName: 'private/e-service-p2p',
  flowName: 'e-service-p2p-manage',
  steps: { details: 'manageDetails', success: 'manageSuccess' },
  events: { details: 'details' },
  closedToLinks: true,
} as const;
