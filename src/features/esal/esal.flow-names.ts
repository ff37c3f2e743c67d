/** Electronic invoices. */
export const privateActivateEsal = {
  moduleName: 'private/esal',
  flowName: 'esal',
  steps: {
    esalDashboard: 'esalDashboard',
    invoicePayment: 'invoicePayment',
    invoicePaymentSummary: 'invoicePaymentSummary',
    invoicePaymentSuccess: 'invoicePaymentSuccess',
    invoicePaymentFailed: 'invoicePaymentFailed',
    newEsalPayment: 'newEsalPayment',
    newEsalReview: 'newEsalReview',
    newEsalSuccess: 'newEsalSuccess',
    newEsalYourInvoice: 'newEsalYourInvoice',
    payerIdMaintenance: 'payerIdMaintenance',
    payerIdMaintenanceSuccess: 'payerIdMaintenanceSuccess',
  },
} as const;
