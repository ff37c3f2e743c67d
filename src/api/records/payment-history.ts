import { constants } from '#core/records/constants';
import { openRecord, record, transaction } from '#core/records/record';
import { Amount } from './amount';
import { Card } from './cards';
import { Account } from './shared';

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

export class SadadPaymentHistoryFilter extends /* @__PURE__ */ record({
  billerGroupId: 'number',
  billerId: 'string',
  channel: 'string',
  dateFrom: 'string',
  dateTo: 'string',
  subscribeNumber: 'string',
}) {}

export class SadadPaymentSummaryDTOAPI extends /* @__PURE__ */ record({
  billAmount: Amount,
  billerDescription: 'string',
  billerId: 'string',
  channel: 'number',
  channelDescription: 'string',
  journalId: 'string',
  paymentAccount: Account,
  paymentDate: 'string',
  paymentType: 'string',
  paymentTypeDesc: 'string',
  sadadRefNum: 'string',
  subscriberNumber: 'string',
}) {}

export class SadadMOIPaymentHistoryFilter extends /* @__PURE__ */ record({
  biller: 'string',
  channel: 'string',
  dateFrom: 'string',
  dateTo: 'string',
  sadadReferenceNumber: 'string',
  serviceCode: 'string',
}) {}

export class SadadMOIPaymentHistoryAPI extends /* @__PURE__ */ record({
  acountId: 'string',
  amount: Amount,
  bankRefNumber: 'string',
  beneficiaryId: 'number',
  billerDescription: 'string',
  billerId: 'string',
  sadadRefNumber: 'number',
  serviceCode: 'number',
  tranDate: 'string',
}) {}

export class BankCodeEntry extends /* @__PURE__ */ record({
  bankBICCode: 'string',
  bankCode: 'string',
  name: 'string',
  shortName: 'string',
}) {}

export class SadadPayer extends /* @__PURE__ */ openRecord({
  payerId: 'string',
  shortName: 'string',
}) {}

export class SadadPayerTransaction extends /* @__PURE__ */ transaction({
  action: 'string',
  payer: SadadPayer,
  payers: [SadadPayer],
}) {}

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
