/*
 * Ties the step names to the code that serves them: the flow, the texts in two languages and a
 * page for each step. Each entry is a function around a dynamic import, so nothing is loaded until
 * it is called. A new step needs its name in the flow names, a page here and a Process method in
 * the flow.
 */
import { journey } from '#core/flows/journey';

import { privateResidentialFinance } from './home-finance.flow-names';

export const residentialFinanceJourney = journey(privateResidentialFinance, {
  // The import resolves to the whole module, so the class is picked out of it.
  flow: () => import('./home-finance.flow').then((m) => m.ResidentialFinanceFlow),
  texts: { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  pages: {
    // The order of these entries doesn't set the order of the pages; the flow does that.
    details: () => import('./pages/loan/details.component').then((m) => m.ResidentialFinanceDetailsComponent),
    documents: () => import('./pages/loan/documents.component').then((m) => m.ResidentialFinanceDocumentsComponent),
    transactions: () =>
      import('./pages/loan/transactions.component').then((m) => m.ResidentialFinanceTransactionsComponent),
    rfEarlySettlementSelectAccount: () =>
      import('./pages/settlement/select-account.component').then((m) => m.EarlySettlementSelectAccountComponent),
    // The figures of the settlement, not the loan's details page, despite the similar names.
    rfEarlySettlementDetails: () =>
      import('./pages/settlement/figures.component').then((m) => m.EarlySettlementDetailsComponent),
    rfEarlySettlementReview: () =>
      import('./pages/settlement/review.component').then((m) => m.EarlySettlementReviewComponent),
    rfEarlySettlementSuccess: () =>
      import('./pages/settlement/success.component').then((m) => m.EarlySettlementSuccessComponent),
    requests: () => import('./pages/requests/requests.component').then((m) => m.ResidentialFinanceRequestsComponent),
    authorizationLetter: () =>
      import('./pages/requests/authorization-letter.component').then((m) => m.AuthorizationLetterComponent),
    generalDocuments: () =>
      import('./pages/requests/general-documents.component').then((m) => m.GeneralDocumentsComponent),
    download: () => import('./pages/requests/download.component').then((m) => m.ResidentialFinanceDownloadComponent),
    goToBranch: () => import('./pages/requests/go-to-branch.component').then((m) => m.GoToBranchComponent),
    applyFinance: () => import('./pages/apply/apply-finance.component').then((m) => m.ApplyFinanceComponent),
  },
});
