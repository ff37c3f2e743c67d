/** The customer's debit cards. */
export const privateActivateDebitCard = {
  moduleName: 'private/debitCard',
  flowName: 'debitCard',
  steps: {
    cards: 'cards',
    details: 'details',
    changePinRestriction: 'changePinRestriction',
    manage: 'manage',
    limit: 'limit',
    success: 'success',
    link: 'link',
  },
} as const;

/** Cash without a card. */
export const emergencyCashManagement = {
  moduleName: 'private/emergency-cash',
  flowName: 'emergencyCashManagement',
  steps: {
    withdrawalAmount: 'withdrawalAmount',
    enterPin: 'enterPin',
    cancelWithdrawalSuccess: 'cancelWithdrawalSuccess',
    cancelWithdrawalFail: 'cancelWithdrawalFail',
  },
} as const;

export const privateNewDebitCard = {
  moduleName: 'private/newDebitCard',
  flowName: 'newDebitCard',
  steps: {
    preview: 'preview',
    selectName: 'selectName',
    pinSetup: 'pinSetup',
    reEnterPin: 'reEnterPin',
    print: 'print',
    delivery: 'delivery',
    reviewDetails: 'reviewDetails',
    confirmation: 'confirmation',
  },
} as const;

export const stopReissueCardManagement = {
  moduleName: 'private/stop-reissue-card',
  flowName: 'stopCard',
  steps: { selectReason: 'selectReason', stopCardReview: 'stopCardReview', stopCardSuccess: 'stopCardSuccess' },
} as const;

/** Makes a new prepaid card usable. */
export const activateCardsManagement = {
  moduleName: 'private/activateCards',
  flowName: 'activateCards',
  steps: { expiryDate: 'expiryDate', cardActivated: 'cardActivated' },
} as const;

export const prepaidCardTopUpManagement = {
  moduleName: 'private/prepaidCardTopUp',
  flowName: 'prepaidCardTopUp',
  steps: { prepaidCardTopUpInit: 'init', prepaidCardTopUpSuccess: 'success' },
} as const;
