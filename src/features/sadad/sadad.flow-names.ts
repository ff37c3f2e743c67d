/** The hub of all payments: what was paid, and what to pay next. */
export const privateSadadDashboard = {
  moduleName: 'private/sadad',
  flowName: 'sadad',
  steps: { paymentHistory: 'paymentHistory', addPayment: 'addPayment' },
  events: {
    payments: 'payments',
    mobileRecharge: 'mobileRecharge',
    addSadadBill: 'addSadadBill',
    oneTimePayment: 'oneTimePayment',
    addMobile: 'addMobile',
    esalPayments: 'esalPayments',
    addEsalPayment: 'addEsalPayment',
    governmentPayment: 'pay',
    governmentRefund: 'refund',
    addBeneficiary: 'addBeneficiary',
    payerIdMaintenance: 'payerIdMaintenance',
  },
} as const;

/** The bills that the customer has saved. */
export const privateActivateBillPayment = {
  moduleName: 'private/billPayment',
  flowName: 'billPayment',
  steps: {
    billPaymentDashboard: 'dashboard',
    billPayment: 'billPayment',
    billPaymentSummary: 'billPaymentSummary',
    billPaymentSuccess: 'billPaymentSuccess',
  },
} as const;

/**
 * Names the flow that saves a new biller. The keys of `steps` matter as much as the values,
 * because `addBillerJourney` lists its pages under the same keys: `addSadadBiller`, `review` and
 * `addSuccess`. `as const` keeps each string as its own literal type, so a comparison with an
 * event name is checked against the exact text. The event is spelled `Done` with a capital, and a
 * lower-case `done` would not match it.
 */
export const privateAddSadadBiller = {
  moduleName: 'private/addSadadBiller',
  flowName: 'addSadadBiller',
  steps: { addSadadBiller: 'addSadadBiller', review: 'review', addSuccess: 'addSuccess' },
  events: { done: 'Done' },
} as const;

/** Pays a bill without saving its biller. */
export const privateSadadOneTime = {
  moduleName: 'private/sadadOneTimePayment',
  flowName: 'sadadOneTimePayment',
  steps: {
    oneTimePayment: 'oneTimePayment',
    billPage: 'billPage',
    reviewPage: 'reviewPage',
    paymentConfirmation: 'paymentConfirmation',
  },
  events: { proceed: 'proceed' },
} as const;
