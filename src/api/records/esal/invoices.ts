import { constants } from '#core/records/constants';
import { openRecord, record, transaction } from '#core/records/record';

import { Account } from '../accounts/account';
import { Amount } from '../common/amount';
import { Card } from '../credit-cards/card';

export class EsalAmountRange extends /* @__PURE__ */ record({
  amountFrom: 'number',
  amountTo: 'number',
}) {}

export class EsalDateRange extends /* @__PURE__ */ record({
  dateFrom: 'string',
  dateTo: 'string',
}) {}

export class SadadEsalInvoicesSearchRequest extends /* @__PURE__ */ record({
  amounts: EsalAmountRange,
  dates: EsalDateRange,
  invoiceNumber: 'string',
  page: 'number',
  payerId: 'string',
  searchType: 'string',
  supplierName: 'string',
}) {}

export const SadadEsalInvoicesSearchRequestEnums = {
  SearchType: /* @__PURE__ */ constants('INVOICE_NUMBER', 'PAYER_ID'),
};

export class EsalPaymentResponse extends /* @__PURE__ */ record({
  error: 'string',
  journalId: 'string',
  paymentReference: 'string',
  sadadReference: 'string',
  status: 'string',
}) {}

export class SadadEsalInvoiceDetail extends /* @__PURE__ */ record({
  additionalDetails: 'string',
  buyerName: 'string',
  dueAmount: Amount,
  dueDate: 'string',
  invoiceNumber: 'string',
  invoiceStatus: 'string',
  lowerRange: Amount,
  partialPayment: 'boolean',
  paymentAmount: Amount,
  paymentStatus: 'string',
  response: EsalPaymentResponse,
  sadadBillId: 'string',
  supplierId: 'string',
  supplierName: 'string',
  upperRange: Amount,
}) {}

export class PageSort extends /* @__PURE__ */ openRecord({}) {}

export class SadadEsalInvoicePage extends /* @__PURE__ */ record({
  content: [SadadEsalInvoiceDetail],
  first: 'boolean',
  last: 'boolean',
  number: 'number',
  numberOfElements: 'number',
  size: 'number',
  sort: PageSort,
  totalElements: 'number',
  totalPages: 'number',
}) {}

export class SadadEsalInvoicesResponse extends /* @__PURE__ */ record({
  invoicesDetail: [SadadEsalInvoiceDetail],
  page: SadadEsalInvoicePage,
  searchRequest: SadadEsalInvoicesSearchRequest,
  totalAmount: Amount,
}) {}

export class SadadEsalInvoicesTransaction extends /* @__PURE__ */ transaction({
  account: Account,
  card: Card,
  sadadEsalInvoices: SadadEsalInvoicesResponse,
}) {}
