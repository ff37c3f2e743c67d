/** A running finance. */
export const PERSONAL_FINANCE_DASHBOARD_FLOWS = {
  moduleName: 'private/personal-finance',
  flowName: 'personalFinanceDashboard',
  steps: {
    personalFinanceDetails: 'personalFinanceDetails',
    personalFinanceDocuments: 'personalFinanceDocuments',
    personalFinanceEarlySettlement: 'personalFinanceEarlySettlement',
  },
  closedToLinks: true,
} as const;

/** What the pages of both applications report beside their steps. */
const applicationEvents = {
  signingFailed: 'signingFailed',
  verified: 'verified',
  pfCalculatorHub: 'pfCalculatorHub',
} as const;

/**
 * The step keys match the page keys of the journey, while the values are the shorter step names:
 * pfNewSelectSalary has 'selectSalary'. The module name is the same as that of the running
 * finance, so only the flow name tells the two apart. The pending notice sends that flow name as
 * an event to enter the flow.
 */
export const PERSONAL_FINANCE_NEW_FLOWS = {
  moduleName: 'private/personal-finance',
  flowName: 'personalFinanceNew',
  steps: {
    pfNewSelectSalary: 'selectSalary',
    pfNewSalaryCertificate: 'salaryCertificate',
    pfNewDbrDeclined: 'dbrDeclined',
    pfNewIsEligible: 'isEligible',
    pfNewEligibility: 'eligibility',
    pfNewReview: 'review',
    pfNewPreviewDocuments: 'previewDocuments',
    pfNewSignDocuments: 'signDocuments',
    pfNewFinish: 'finish',
    pfNewDocuments: 'documents',
    pfNewApproved: 'approved',
    pfNewDeclined: 'declined',
  },
  events: applicationEvents,
} as const;

/**
 * Here each step key equals its value, and the module name is the flow's own. The top-up gate and
 * the pending notice both enter by this flow name.
 */
export const TOP_UP_FLOWS = {
  moduleName: 'private/personal-finance-top-up',
  flowName: 'personalFinanceTopUp',
  steps: {
    calculator: 'calculator',
    topUp: 'topUp',
    applyBundle: 'applyBundle',
    aboutYouPanel: 'aboutYouPanel',
    aboutYou: 'aboutYou',
    eligible: 'eligible',
    eligibility: 'eligibility',
    review: 'review',
    documents: 'documents',
    signingDocuments: 'signingDocuments',
    message: 'message',
    pendingRequest: 'pendingRequest',
    documentsDownload: 'documentsDownload',
  },
  events: applicationEvents,
} as const;
