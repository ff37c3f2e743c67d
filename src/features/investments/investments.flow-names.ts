/**
 * Gives the names of modules, flows and steps for wealth, funds and shares one home, so that pages
 * and flows refer to the same strings. Because of as const each name is its own literal type, and
 * a misspelt step is a compile error instead of an event that no step answers.
 */
export const privateWealthDashboard = {
  moduleName: 'private/wealthDashboard',
  flowName: 'wealthDashboard',
  steps: { addNewWealthAccount: 'addNewWealthAccount' },
} as const;

/** Accounts for investment funds. */
export const privateOrlacInvestment = {
  moduleName: 'private/orlacInvestment',
  flowName: 'orlacInvestment',
  steps: {
    investmentFundAccountList: 'investmentFundAccountList',
    addMoneyChooseAccount: 'addMoneyChooseAccount',
    addMoneyDepositAmount: 'addMoneyDepositAmount',
    addMoneyReview: 'addMoneyReview',
    addMoneyConfirmation: 'addMoneyConfirmation',
    fundAccountDashboardView: 'fundAccountDashboardView',
    addMoneyFailed: 'addMoneyFailed',
  },
} as const;

/** Shares. */
export const privateTadawulPortfolioPage = {
  moduleName: 'private/tadawulPortfolio',
  flowName: 'tadawulPortfolio',
  steps: { main: 'main', tradingAccount: 'tradingAccount' },
} as const;
