/*
 * Ties the flow's names to its class, its texts in two languages and a page for every step. All of
 * them are given as functions around a dynamic import, so their code is fetched when it is asked
 * for and not together with this module.
 */
import { journey } from '#core/flows/journey';

import { privateActivateEsal } from './esal.flow-names';

/**
 * The keys under pages have to match the step names, because the flow moves by those names alone.
 */
export const esalJourney = journey(privateActivateEsal, {
  flow: () => import('./esal.flow').then((m) => m.PrivateActivateEsalFlow),
  texts: { en: () => import('./texts/en'), ar: () => import('./texts/ar') },
  pages: {
    esalDashboard: () => import('./pages/dashboard/esal-dashboard.component').then((m) => m.EsalDashboardComponent),
    invoicePayment: () => import('./pages/payment/invoice-payment.component').then((m) => m.InvoicePaymentComponent),
    invoicePaymentSummary: () =>
      import('./pages/payment/invoice-summary.component').then((m) => m.InvoicePaymentSummaryComponent),
    invoicePaymentSuccess: () =>
      import('./pages/payment/invoice-success.component').then((m) => m.InvoicePaymentSuccessComponent),
    invoicePaymentFailed: () =>
      import('./pages/payment/invoice-failed.component').then((m) => m.InvoicePaymentFailedComponent),
    newEsalPayment: () => import('./pages/new-payment/new-payment.component').then((m) => m.NewEsalPaymentComponent),
    // Serves invoices as well as payer IDs: for an invoice it shows the component of
    // invoicePaymentSummary inside itself.
    newEsalReview: () =>
      import('./pages/new-payment/new-payment-review.component').then((m) => m.NewEsalPaymentReviewComponent),
    newEsalSuccess: () =>
      import('./pages/new-payment/payer-added.component').then((m) => m.NewEsalPaymentSuccessComponent),
    newEsalYourInvoice: () =>
      import('./pages/new-payment/found-invoice.component').then((m) => m.NewEsalPaymentInvoiceComponent),
    payerIdMaintenance: () => import('./pages/payers/payers.component').then((m) => m.PayerIdMaintenanceComponent),
    payerIdMaintenanceSuccess: () =>
      import('./pages/payers/payers-deleted.component').then((m) => m.PayerIdMaintenanceSuccessComponent),
  },
});
