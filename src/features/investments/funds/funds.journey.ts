/*
 * Ties the steps of the fund flow to their pages, and names the flow class and the texts for
 * English and Arabic. Everything sits behind a function with a dynamic import, so a module is
 * loaded only once its function is called.
 */
import { journey } from '#core/flows/journey';

import { privateOrlacInvestment } from '../investments.flow-names';

export const fundsJourney = journey(privateOrlacInvestment, {
  flow: () => import('./funds.flow').then((m) => m.PrivateOrlacInvestmentFlow),
  texts: { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  pages: {
    // The keys below are the step names that the flow class navigates to, so a step and its key
    // have to be renamed together.
    investmentFundAccountList: () =>
      import('./pages/fund-accounts-listing.component').then((m) => m.InvestmentFundAccountsListingComponent),
    fundAccountDashboardView: () =>
      import('./pages/fund-account-dashboard.component').then((m) => m.FundAccountDashboardComponent),
    addMoneyChooseAccount: () =>
      import('./pages/add-money-choose-account.component').then((m) => m.AddMoneyChooseAccountComponent),
    addMoneyDepositAmount: () =>
      import('./pages/add-money-deposit-amount.component').then((m) => m.AddMoneyDepositAmountComponent),
    addMoneyReview: () => import('./pages/add-money-review.component').then((m) => m.AddMoneyReviewComponent),
    addMoneyConfirmation: () =>
      import('./pages/add-money-confirmation.component').then((m) => m.AddMoneyConfirmationComponent),
    addMoneyFailed: () => import('./pages/add-money-failed.component').then((m) => m.AddMoneyFailedComponent),
  },
});
