/** The customer's credit cards. */
export const privateCreditCards = {
  moduleName: 'private/creditCards',
  flowName: 'creditCards',
  steps: {},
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
