/** Subscribes the customer to payments by mobile number. */
export const register = {
  moduleName: 'private/e-service-p2p',
  flowName: 'e-service-p2p-register',
  steps: {},
} as const;
