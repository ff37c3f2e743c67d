/** The customer's credit cards. */
export const privateCreditCards = {
  moduleName: 'private/creditCards',
  flowName: 'creditCards',
  steps: { cards: 'cards', details: 'details', manage: 'manage', estatements: 'estatements' },
  /** The services of a card. */
  events: {
    estatements: 'estatements',
    cardLimit: 'cardLimit',
    cardLimitSupplementary: 'cardLimitSupplementary',
    installmentPlans: 'installmentPlans',
    rewards: 'rewards',
    insurance: 'insurance',
    cashAdvance: 'cashAdvance',
    travelNotice: 'travelNotice',
    scheduledPayment: 'scheduledPayment',
    cardDelivery: 'cardDelivery',
    sadadReferenceNumber: 'sadadReferenceNumber',
    phoneNumber: 'phoneNumber',
    phoneNumberSc: 'phoneNumberSc',
    manage: 'manage',
  },
} as const;

/**
 * Every step is spelled the same as key and as value. `as const` keeps each value as a literal
 * type rather than a plain `string`, so code that names a step through this object gets the exact
 * name checked by the compiler.
 */
export const privateApplyCreditCard = {
  moduleName: 'private/applyCreditCard',
  flowName: 'applyCreditCard',
  steps: {
    accountSelection: 'accountSelection',
    cardSelection: 'cardSelection',
    information: 'information',
    informationRejection: 'informationRejection',
    insurance: 'insurance',
    paymentMethod: 'paymentMethod',
    selectName: 'selectName',
    setupPin: 'setupPin',
    reEnterPin: 'reEnterPin',
    print: 'print',
    delivery: 'delivery',
    reviewDetails: 'reviewDetails',
    confirmation: 'confirmation',
  },
} as const;

/**
 * The details page sends this `flowName` as the name of an event, with the `cardId` as data. The
 * credit cards flow then finds this entry by comparing the same `flowName`, so no entry in its
 * table of destinations is needed.
 */
export const privateCreditCardPayment = {
  moduleName: 'private/creditCardPayment',
  flowName: 'creditCardPayment',
  steps: { selectAmount: 'selectAmount', payCard: 'payCard', review: 'review', success: 'success' },
} as const;

/** Spreads a purchase over months. */
export const privateActivateCreditCardInstallment = {
  moduleName: 'private/creditCardInstallment',
  flowName: 'creditCardInstallment',
  steps: {
    installmentTransaction: 'installmentTransaction',
    convertToInstallment: 'convertToInstallment',
    stepOneInstallment: 'stepOneInstallment',
    stepTwoInstallment: 'stepTwoInstallment',
    stepThreeInstallment: 'stepThreeInstallment',
  },
} as const;

/** How much the bank collects each month. */
export const scheduledPayment = {
  moduleName: 'private/scheduledPayment',
  flowName: 'scheduledPayment',
  steps: {
    scheduledPayment: 'scheduledPayment',
    reviewPayment: 'reviewPayment',
    paymentMethod: 'paymentMethod',
    success: 'success',
  },
  closedToLinks: true,
} as const;

/**
 * The menu's event for this flow is `cardLimit`, which differs from the flow name
 * `creditCardLimit`. A search by flow name would miss it, so the credit cards flow maps the event
 * to this object explicitly.
 */
export const privateCreditCardLimit = {
  moduleName: 'private/creditCardLimit',
  flowName: 'creditCardLimit',
  steps: { limit: 'limit', reduce: 'reduce', success: 'success', increase: 'increase', summary: 'summary' },
  events: { close: 'close' },
  closedToLinks: true,
} as const;

/** The limit of a supplementary card. */
export const privateSccCardLimitChange = {
  moduleName: 'private/sccCardLimitChange',
  flowName: 'sccCardLimitChange',
  steps: { changeLimit: 'changeLimit', success: 'success' },
  events: { done: 'done' },
  closedToLinks: true,
} as const;

/** Its start data may hold a prepaid `card`, in place of the selected credit card. */
export const privateCashAdvance = {
  moduleName: 'private/cashAdvance',
  flowName: 'cashAdvance',
  steps: { selectAccount: 'selectAccount', selectAmount: 'selectAmount', summary: 'summary', success: 'success' },
  events: { done: 'done' },
  closedToLinks: true,
} as const;

/**
 * The hyphen in `card-insurance` sets this flow name apart from the menu's event `insurance`, and
 * the credit cards flow bridges the two in its table of destinations. The step `insurance` of the
 * card application is a separate name and doesn't lead here.
 */
export const privateCardInsurance = {
  moduleName: 'private/card-insurance',
  flowName: 'card-insurance',
  steps: { intro: 'intro', types: 'types', summary: 'summary', success: 'success', plan: 'plan', remove: 'remove' },
  events: { done: 'done' },
  closedToLinks: true,
} as const;

/**
 * Two menu events lead here: `phoneNumber` from a credit card's options and `phoneNumberSc` from
 * those of a supplementary card. Both open this one flow, so a change to its steps touches both
 * menus.
 */
export const privateMobileUpdate = {
  moduleName: 'private/mobileUpdate',
  flowName: 'mobileUpdate',
  steps: { updateMobile: 'updateMobile', success: 'success' },
  events: { close: 'close', done: 'done' },
  closedToLinks: true,
} as const;
