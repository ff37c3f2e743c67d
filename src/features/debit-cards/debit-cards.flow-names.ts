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
