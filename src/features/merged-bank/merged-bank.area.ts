/*
 * Binds four activation journeys to their flow names and exports them as one area. Each journey
 * gets a record of names, a flow class, texts by language and pages. All but the names sit behind
 * functions around a dynamic import, so loading this module fetches none of that code; it comes
 * when a function is called. The keys of a journey's pages are the step names of its record, so a
 * step and its page have to be added or renamed together.
 */
import { journey } from '#core/flows/journey';

import {
  privateActivateAccount,
  privateTundraActivateAccount,
  privateTundraActivateBeneficiaries,
  privateTundraActivateStandingOrders,
} from './merged-bank.flow-names';

/**
 * Both account journeys use these texts. The languages are separate imports, so fetching one
 * leaves the other alone.
 */
const questionTexts = { en: () => import('./questions/texts/en'), ar: () => import('./questions/texts/ar') };

/**
 * These pages are spread into both account journeys, so a key here has to be a step of both
 * records. A page that differs between the two, such as `pep`, stays in the journeys themselves.
 */
const questions = {
  taxResidency: () =>
    import('./questions/pages/tax-residency.component').then((m) => m.ActivateAccountTaxResidencyViewComponent),
  dependants: () =>
    import('./questions/pages/dependants.component').then((m) => m.ActivateAccountDependantsViewComponent),
  reviewDependants: () =>
    import('./questions/pages/review-dependants.component').then((m) => m.ActivateAccountReviewDependantsViewComponent),
  addDependants: () =>
    import('./questions/pages/add-dependants.component').then((m) => m.ActivateAccountAddDependantsViewComponent),
  pepRelated: () =>
    import('./questions/pages/pep-related.component').then((m) => m.ActivateAccountPepRelatedViewComponent),
};
/**
 * Four steps take their page from this one module. Calling the function again costs no second
 * download, because a repeated import() of a loaded module answers with the same module.
 */
const sharedQuestions = () => import('./accounts/pages/shared-questions');

/**
 * The shared questions are spread first, so a page listed after them under the same key would
 * replace the shared one in this journey only.
 */
const accountsJourney = journey(privateTundraActivateAccount, {
  flow: () => import('./accounts/tundra-activate-account.flow').then((m) => m.PrivateTundraActivateAccountFlow),
  texts: questionTexts,
  pages: {
    ...questions,
    purposes: () =>
      import('./accounts/pages/purposes.component').then((m) => m.TundraActivateAccountPurposesViewComponent),
    details: () =>
      import('./accounts/pages/details.component').then((m) => m.TundraActivateAccountDetailsViewComponent),
    incomeAmount: () =>
      import('./accounts/pages/income.component').then((m) => m.TundraActivateAccountIncomeAmountViewComponent),
    additionalDetails: () =>
      import('./accounts/pages/contact.component').then((m) => m.TundraActivateAccountAdditionalDetailsViewComponent),
    homeAddress: () =>
      import('./accounts/pages/home-address.component').then((m) => m.TundraActivateAccountHomeAddressViewComponent),
    accountActivated: () =>
      import('./accounts/pages/account-activated.component').then((m) => m.TundraActivateAccountSummaryViewComponent),
    // `pep` and `upload` are steps of the deposit journey too, but show other components there,
    // which keeps them out of `questions`.
    pep: () => sharedQuestions().then((m) => m.TundraActivateAccountPepViewComponent),
    upload: () => sharedQuestions().then((m) => m.TundraActivateAccountUploadViewComponent),
    uploadDetails: () => sharedQuestions().then((m) => m.TundraActivateAccountUploadDetailsViewComponent),
    pending: () => sharedQuestions().then((m) => m.TundraActivateAccountPendingComponent),
  },
});

const depositJourney = journey(privateActivateAccount, {
  flow: () => import('./deposit/activate-account.flow').then((m) => m.PrivateActivateAccountFlow),
  texts: questionTexts,
  pages: {
    ...questions,
    details: () => import('./deposit/pages/details.component').then((m) => m.ActivateAccountDetailsViewComponent),
    success: () => import('./deposit/pages/success.component').then((m) => m.ActivateAccountSuccessViewComponent),
    summary: () => import('./deposit/pages/summary.component').then((m) => m.ActivateAccountSummaryViewComponent),
    // Comes from the questions folder, yet only this journey shows it: the other account journey
    // has its own component for the same step.
    pep: () => import('./questions/pages/pep.component').then((m) => m.ActivateAccountPepViewComponent),
    upload: () => import('./questions/pages/upload.component').then((m) => m.ActivateAccountUploadViewComponent),
    highRisk: () => import('./questions/pages/wealth.component').then((m) => m.ActivateAccountHighRiskViewComponent),
    pendingActivation: () =>
      import('./questions/pages/pending.component').then((m) => m.ActivateAccountPendingActivationViewComponent),
  },
});

const beneficiariesJourney = journey(privateTundraActivateBeneficiaries, {
  flow: () => import('./beneficiaries/beneficiaries.flow').then((m) => m.PrivateTundraActivateBeneficiariesFlow),
  texts: { en: () => import('./beneficiaries/texts/en'), ar: () => import('./beneficiaries/texts/ar') },
  pages: {
    list: () =>
      import('./beneficiaries/pages/list.component').then((m) => m.TundraActivateBeneficiariesListViewComponent),
    callMe: () =>
      import('./beneficiaries/pages/call-me.component').then((m) => m.TundraActivateBeneficiariesCallMeViewComponent),
  },
});

const standingOrdersJourney = journey(privateTundraActivateStandingOrders, {
  flow: () => import('./standing-orders/standing-orders.flow').then((m) => m.PrivateTundraActivateStandingOrdersFlow),
  texts: { en: () => import('./standing-orders/texts/en'), ar: () => import('./standing-orders/texts/ar') },
  pages: {
    // Three journeys have a `details` step, each with a different component. A step name needs to
    // be unique only within its own record.
    details: () =>
      import('./standing-orders/pages/details.component').then(
        (m) => m.TundraActivateStandingOrdersDetailsViewComponent,
      ),
    confirm: () =>
      import('./standing-orders/pages/confirm.component').then(
        (m) => m.TundraActivateStandingOrdersConfirmViewComponent,
      ),
    summary: () =>
      import('./standing-orders/pages/summary.component').then(
        (m) => m.TundraActivateStandingOrderSummaryViewComponent,
      ),
  },
});

/**
 * The journeys above are not exported one by one, so a new one reaches the rest of the program
 * only once it is in this array.
 */
export const mergedBankArea = [accountsJourney, beneficiariesJourney, depositJourney, standingOrdersJourney];
