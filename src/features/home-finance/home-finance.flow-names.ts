/**
 * Names the module, the flow and its steps for the flow, the journey and the pages to share. Each
 * step's key equals its value, and the const assertion keeps the names as literal types.
 */
export const privateResidentialFinance = {
  moduleName: 'private/residentialFinance',
  flowName: 'residentialFinance',
  steps: {
    details: 'details',
    rfEarlySettlementSelectAccount: 'rfEarlySettlementSelectAccount',
    rfEarlySettlementDetails: 'rfEarlySettlementDetails',
    rfEarlySettlementReview: 'rfEarlySettlementReview',
    rfEarlySettlementSuccess: 'rfEarlySettlementSuccess',
    documents: 'documents',
    transactions: 'transactions',
    requests: 'requests',
    authorizationLetter: 'authorizationLetter',
    generalDocuments: 'generalDocuments',
    download: 'download',
    goToBranch: 'goToBranch',
    applyFinance: 'applyFinance',
  },
} as const;
