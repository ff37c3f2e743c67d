/*
 * Turns loose search criteria into the request for invoices, leaving out the ranges for which
 * neither end is given.
 */
import {
  EsalAmountRange,
  EsalDateRange,
  SadadEsalInvoicesSearchRequest,
  SadadEsalInvoicesSearchRequestEnums,
} from '#api/records/esal/invoices';

export type NewPaymentType = 'payer' | 'invoice';

type Criteria = Partial<
  Record<'invoiceNumber' | 'payerId' | 'supplierName' | 'dateFrom' | 'dateTo', string> &
    Record<'amountFrom' | 'amountTo', number>
>;

/** A search for one invoice when it names a number, else for those of a payer. */
export function invoiceSearch({
  amountFrom,
  amountTo,
  dateFrom,
  dateTo,
  ...texts
}: Criteria): SadadEsalInvoicesSearchRequest {
  const { INVOICE_NUMBER, PAYER_ID } = SadadEsalInvoicesSearchRequestEnums.SearchType;
  // Amounts are compared with undefined, so a lower bound of 0 still makes a range, whereas empty
  // dates make none. An empty invoice number counts as missing and gives a PAYER_ID search.
  return new SadadEsalInvoicesSearchRequest({
    ...texts,
    searchType: texts.invoiceNumber ? INVOICE_NUMBER : PAYER_ID,
    amounts: (amountFrom ?? amountTo) === undefined ? undefined : new EsalAmountRange({ amountFrom, amountTo }),
    dates: dateFrom || dateTo ? new EsalDateRange({ dateFrom, dateTo }) : undefined,
  });
}
