/** Applications that share steps: monthly expenses, and the consent to ask the credit bureau. */
export enum ApplicationName {
  APPLY_CREDIT_CARD = 'APPLY_CREDIT_CARD',
  CARD_LIMIT = 'CARD_LIMIT',
  PF_TOPUP = 'PF_TOPUP',
  NEW_PF = 'NEW_PF',
}
