/*
 * Binds the three flows of personal finance to their flow classes, texts and pages, and exports
 * them as one list. Everything but the names is given as a function around a dynamic import, so a
 * page's code is fetched when its loader is called and not with this module. Loaders held in
 * constants can serve more than one journey: the salary choice, the page after it and the signing
 * are used by both applications. The keys under pages are the same as the step keys in the flow
 * names, and the two must change together.
 */
import { journey } from '#core/flows/journey';

import {
  PERSONAL_FINANCE_DASHBOARD_FLOWS,
  PERSONAL_FINANCE_NEW_FLOWS,
  TOP_UP_FLOWS,
} from './personal-finance.flow-names';

/**
 * One object serves all three journeys, so they share a single set of texts for each language.
 */
const texts = { en: () => import('./texts/en'), ar: () => import('./texts/ar') };

// The pages that both applications have.
const salaryChoice = () =>
  import('./application/pages/salary-choice.component').then((m) => m.AboutYouPanelViewComponent);
/**
 * The class has another name than its file and its page key, so this mapping is what ties them.
 * The top-up journey lists the constant in shorthand: renaming it would rename the page key too,
 * as with the two constants below.
 */
const aboutYou = () => import('./application/pages/about-you.component').then((m) => m.PfSalaryCertificateComponent);
const eligible = () => import('./application/pages/eligible-view.component').then((m) => m.EligibleViewComponent);
const review = () => import('./application/pages/review.component').then((m) => m.TopUpReviewComponent);
const previewDocuments = () =>
  import('./application/pages/preview-documents.component').then((m) => m.PfPreviewDocumentsComponent);
const signDocuments = () =>
  import('./application/pages/sign-documents.component').then((m) => m.PfSignDocumentsComponent);
const signedDocuments = () =>
  import('./application/pages/signed-documents.component').then((m) => m.DocumentsDownloadComponent);
/**
 * This module holds several small pages. Each entry below picks its own class from it, and
 * repeated imports of the same module reuse the one already loaded.
 */
const newFinancePages = () => import('./new-finance/new-finance.pages');
const topUpPages = () => import('./top-up/top-up.pages');

const accountJourney = journey(PERSONAL_FINANCE_DASHBOARD_FLOWS, {
  flow: () => import('./account/personal-finance-dashboard.flow').then((m) => m.PersonalFinanceDashboardFlow),
  texts,
  pages: {
    personalFinanceDetails: () =>
      import('./account/pages/details.component').then((m) => m.PersonalFinanceDetailsComponent),
    personalFinanceDocuments: () =>
      import('./account/pages/documents.component').then((m) => m.PersonalFinanceDocumentsComponent),
    personalFinanceEarlySettlement: () =>
      import('./account/pages/early-settlement.component').then((m) => m.PersonalFinanceEarlySettlementComponent),
  },
});

/**
 * The keys carry the pfNew prefix of the step keys, not the shorter step values: pfNewReview, for
 * instance, stands beside the value 'review'.
 */
const newFinanceJourney = journey(PERSONAL_FINANCE_NEW_FLOWS, {
  flow: () => import('./new-finance/personal-finance-new.flow').then((m) => m.PersonalFinanceNewFlow),
  texts,
  pages: {
    pfNewSelectSalary: salaryChoice,
    pfNewSalaryCertificate: aboutYou,
    pfNewDbrDeclined: () => newFinancePages().then((m) => m.PfNewDbrDeclinedComponent),
    pfNewIsEligible: () => newFinancePages().then((m) => m.PfIsEligibleComponent),
    pfNewEligibility: () => newFinancePages().then((m) => m.PfNewEligibilityComponent),
    pfNewReview: () => newFinancePages().then((m) => m.PfNewReviewComponent),
    pfNewPreviewDocuments: previewDocuments,
    pfNewSignDocuments: signDocuments,
    pfNewFinish: () => newFinancePages().then((m) => m.PfNewFinishComponent),
    pfNewDocuments: () => newFinancePages().then((m) => m.PfNewDocumentsComponent),
    pfNewApproved: () => newFinancePages().then((m) => m.PfNewApprovedComponent),
    pfNewDeclined: () => newFinancePages().then((m) => m.PfNewDeclinedComponent),
  },
});

const topUpJourney = journey(TOP_UP_FLOWS, {
  flow: () => import('./top-up/top-up.flow').then((m) => m.TopUpFlow),
  texts,
  pages: {
    calculator: () => import('./top-up/pages/calculator-view.component').then((m) => m.CalculatorViewComponent),
    topUp: () => import('./top-up/pages/top-up-view.component').then((m) => m.TopUpViewComponent),
    applyBundle: () => import('./top-up/pages/apply-bundle.component').then((m) => m.ApplyBundleComponent),
    aboutYouPanel: salaryChoice,
    aboutYou,
    eligible,
    // Not the same page as eligible above: the keys differ by a few letters, but the loaders lead
    // to different components.
    eligibility: () => topUpPages().then((m) => m.TopUpEligibilityComponent),
    review,
    documents: () => topUpPages().then((m) => m.DocumentsComponent),
    signingDocuments: signDocuments,
    message: () => topUpPages().then((m) => m.TopUpMessageComponent),
    pendingRequest: () =>
      import('./top-up/pages/pending-request.component').then((m) => m.TopUpPendingRequestComponent),
    documentsDownload: signedDocuments,
  },
});

export const personalFinanceArea = [accountJourney, newFinanceJourney, topUpJourney];
