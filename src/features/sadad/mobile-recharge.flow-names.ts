/** The prepaid numbers that the customer tops up. */
export const privateSADADMobilePage = {
  moduleName: 'private/sadad-mobile',
  flowName: 'sadad-mobile',
  steps: { mobilePage: 'mobilePage' },
} as const;

export const privateAddMobile = {
  moduleName: 'private/addMobile',
  flowName: 'addMobile',
  steps: { addMobile: 'addMobile', review: 'review', addSuccess: 'addSuccess' },
  events: { done: 'done' },
} as const;

/** Tops up the numbers that were chosen before. */
export const privateSadadRecharge = {
  moduleName: 'private/sadadRecharge',
  flowName: 'sadadRecharge',
  steps: {
    selectedAccounts: 'selectedAccounts',
    reviewPayment: 'reviewPayment',
    paymentSuccess: 'paymentSuccess',
    paymentFail: 'paymentFail',
  },
  events: { done: 'done' },
  closedToLinks: true,
} as const;
