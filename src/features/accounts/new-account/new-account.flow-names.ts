export const privateNewAccount = {
  moduleName: 'private/newAccount',
  flowName: 'newAccount',
  steps: { select: 'select', purpose: 'purpose', success: 'success', summary: 'summary' },
} as const;

export const privateNewGoldAccount = {
  moduleName: 'private/newGoldAccount',
  flowName: 'newGoldAccount',
  steps: { purpose: 'purpose', success: 'success', summary: 'summary' },
  closedToLinks: true, // the choice of the account's kind checks who may open one
} as const;
