import { Amount } from '#api/records/common/amount';
import { SadadEsalInvoiceDetail } from '#api/records/esal/invoices';
import { amountOf, sumOf } from '#shared/money/money';
import { type Payable } from '#shared/payments/payable';

export const amountToPayOf = ({
  dueAmount,
  partialPayment,
  paymentAmount,
}: SadadEsalInvoiceDetail): Amount | undefined => (partialPayment && paymentAmount) || dueAmount;

export const totalOfInvoices = (invoices: readonly SadadEsalInvoiceDetail[]): Amount =>
  amountOf(sumOf(invoices.map(amountToPayOf)));

/** The same invoice, whichever answer it came from. */
export const invoiceKey = ({ invoiceNumber, supplierId }: SadadEsalInvoiceDetail): string =>
  `${supplierId}/${invoiceNumber}`;

export const isPaid = ({ invoiceStatus }: SadadEsalInvoiceDetail): boolean => invoiceStatus?.toUpperCase() === 'PAID';

export const isPayable = (invoice: SadadEsalInvoiceDetail): boolean =>
  !isPaid(invoice) && (invoice.dueAmount?.value ?? 0) > 0;

/** An invoice as the bank lists it. A part that it names is no choice of the customer: until there is one, all is due. */
export const asDue = (listed: SadadEsalInvoiceDetail): SadadEsalInvoiceDetail =>
  new SadadEsalInvoiceDetail({ ...listed, paymentAmount: undefined });

/**
 * The newer invoice with the part that the customer has chosen to pay of it, unless the supplier asks for another sum.
 * Nothing if it is paid by now.
 */
export function withChosenPart(
  newer: SadadEsalInvoiceDetail,
  { dueAmount, paymentAmount }: SadadEsalInvoiceDetail,
): SadadEsalInvoiceDetail | undefined {
  if (!isPayable(newer)) return undefined;
  return newer.partialPayment && newer.dueAmount?.value === dueAmount?.value
    ? new SadadEsalInvoiceDetail({ ...newer, paymentAmount })
    : newer;
}

/** In the answer to a payment, anything but this very word is a failure. */
export const wasPaid = ({ paymentStatus }: SadadEsalInvoiceDetail): boolean => paymentStatus === 'success';

export const invoiceRow = (invoice: SadadEsalInvoiceDetail): Payable => ({
  icon: 'receipt',
  title: invoice.supplierName,
  details: [invoice.supplierId, invoice.invoiceNumber],
  amount: amountToPayOf(invoice),
});
