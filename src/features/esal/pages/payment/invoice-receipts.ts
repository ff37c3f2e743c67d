/*
 * Turns the last payment into receipts, one for each of its invoices, for the success and the
 * failure page alike. Status and amount come from the single invoice, while time and paying
 * account come from the payment as a whole. Called without arguments, it needs an injection
 * context.
 */
import { inject } from '@angular/core';

import { SadadEsalInvoiceDetail } from '#api/records/esal/invoices';
import { sharedFile } from '#shared/files/shared-file';
import { type PaymentFacts } from '#shared/payments/payment-facts.component';
import { paidFromRow } from '#shared/payments/payment-methods';
import { statusRow } from '#shared/payments/status-text';
import { Wording } from '#shared/wording/wording';

import { EsalFacade } from '../../esal.facade';
import { amountToPayOf } from '../../invoices';

/** The receipts of the payment that has just ended, and their PDF. For a field of a result page. */
export function invoiceReceipts(facade = inject(EsalFacade), wording = inject(Wording)) {
  const payment = facade.esalInvoicePaymentsRequestData;
  // One time for all receipts, with a dash if there is none to show.
  const time = wording.dateTime(payment?.timestamp) || '-';
  const receiptOf = (invoice: SadadEsalInvoiceDetail): PaymentFacts => {
    // May be missing: the amount row then shows a dash, while the receipt's own amount stays
    // undefined.
    const amount = amountToPayOf(invoice);
    const billerRows = [
      { label: 'private.esal.viewReceipt.shortName', value: invoice.buyerName },
      { label: 'private.esal.viewReceipt.subscriberId', value: invoice.supplierId },
    ];
    const paymentRows = [
      { label: 'private.esal.viewReceipt.invoiceId', value: invoice.invoiceNumber },
      statusRow('private.esal.viewReceipt.status', invoice.paymentStatus),
      { label: 'private.esal.viewReceipt.dateAndTime', value: time },
      { label: 'private.esal.viewReceipt.amount', value: amount ?? '-' },
      paidFromRow('private.esal.viewReceipt.from', payment),
    ];
    const sections = [
      { title: 'private.esal.viewReceipt.billerDetails', rows: billerRows },
      { title: 'private.esal.viewReceipt.paymentDetails', rows: paymentRows },
    ];
    return { title: invoice.supplierName, amount, sections };
  };
  // The slides are built at once, from the invoices held at the time of the call. The PDF is
  // passed as a function that asks the facade for it.
  return {
    slides: facade.paidInvoices.map(receiptOf),
    pdf: sharedFile(() => facade.getEsalInvoicePaymentPDF(), 'esal-invoice-payments.pdf'),
  };
}
