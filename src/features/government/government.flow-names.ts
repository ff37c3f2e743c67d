export const privateGovernmentPayment = {
  moduleName: 'private/governmentPayment',
  flowName: 'governmentPayment',
  steps: { newGovernmentPayment: 'newGovernmentPayment', review: 'review', success: 'success', failed: 'failed' },
} as const;

export const privateGovernmentRefund = {
  moduleName: 'private/governmentRefund',
  flowName: 'governmentRefund',
  steps: { newGovernmentRefund: 'newGovernmentRefund', review: 'review', success: 'success', failed: 'failed' },
} as const;

/** A person for whom the customer pays government fees. */
export const privateAddBeneficiary = {
  moduleName: 'private/add-government-beneficiary',
  flowName: 'add-government-beneficiary',
  steps: { addBeneficiaryForm: 'addBeneficiaryForm', review: 'review', success: 'success' },
} as const;
