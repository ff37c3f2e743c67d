/**
 * Names the module, the flow and its seven steps; `as const` keeps each name a literal type for
 * importers.
 */
export const privateTransfers = {
  moduleName: 'private/transfers',
  flowName: 'transfers',
  steps: {
    amountPage: 'amountPage',
    beneficiarySelection: 'beneficiarySelection',
    detailsPage: 'detailsPage',
    confirmTransfer: 'confirmTransfer',
    confirmSchedule: 'confirmSchedule',
    transferSuccess: 'transferSuccess',
    transferFailed: 'transferFailed',
  },
} as const;
