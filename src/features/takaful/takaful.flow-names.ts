/**
 * Names shared by the flow, the journey and the pages; as const keeps them literal types.
 */
export const privateVeltraTakaful = {
  moduleName: 'private/veltra-takaful',
  flowName: 'veltra-takaful',
  steps: { contractDetails: 'contractDetails', transactions: 'transactions', statements: 'statements' },
  closedToLinks: true,
} as const;
