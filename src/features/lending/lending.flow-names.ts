/** The consent to ask the credit bureau. It leads on to the monthly expenses. */
export const privateSimahCheck = {
  moduleName: 'private/simahCheck',
  flowName: 'simahCheck',
  steps: { main: 'main', declined: 'declined' },
  closedToLinks: true,
} as const;

export const privateMonthlyExpenses = {
  moduleName: 'private/monthlyExpenses',
  flowName: 'monthlyExpenses',
  steps: { main: 'main' },
  events: { credit_card_limit_next: 'credit_card_limit_next' },
  closedToLinks: true,
} as const;
