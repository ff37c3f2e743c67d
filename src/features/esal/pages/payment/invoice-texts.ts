/*
 * Holds the translation keys and options shared by the pages that pay invoices. Both label sets
 * have the same five names, so the summary can switch between them without knowing which is in
 * use; a name added to one is needed in the other.
 */
import type { PaymentMethodOptions } from '#shared/payments/payment-method.component';

/**
 * Both pages spread this into an object of their own, so a change here reaches both, except for
 * the label, which the payment page replaces.
 */
export const invoiceMethodOptions: PaymentMethodOptions = {
  label: 'private.esal.invoicePaymentSummary.from',
  refusalTitle: 'private.esal.invoicePaymentSummary.changePaymentMethod',
  refusalText: 'private.esal.invoicePaymentSummary.changePaymentMethodSubtitle',
  refusalClose: 'private.esal.common.buttons.ok',
  checksOnTap: true,
};

/** Invoices from the list and an invoice found by its number are reviewed alike, under labels of their own. */
export const reviewTexts = {
  listed: {
    supplierName: 'private.esal.invoicePaymentSummary.supplierName',
    invoiceId: 'private.esal.invoicePaymentSummary.invoiceId',
    supplierId: 'private.esal.invoicePaymentSummary.supplierId',
    dueDate: 'private.esal.invoicePaymentSummary.dueDate',
    additionalDetails: 'private.esal.invoicePaymentSummary.additionalDetails',
  },
  found: {
    supplierName: 'private.esal.review.label.supplierName',
    invoiceId: 'private.esal.review.label.invoiceId',
    supplierId: 'private.esal.review.label.supplierId',
    dueDate: 'private.esal.review.label.dueDate',
    additionalDetails: 'private.esal.review.label.additional_details',
  },
};
