import { openRecord, record, transaction } from '#core/records/record';
import { Amount } from './amount';
import { KeyDescriptionResponse } from './key-description';
import { BankCodeEntry } from './payment-history';
import { Account } from './shared';
import { CourtSentenceDetail } from './takaful-and-finance';

export class MoiPaymentFee extends /* @__PURE__ */ record({
  amount: Amount,
  beneficiaryName: 'string',
  billerID: 'string',
  feeReferenceId: 'string',
  sadadReferenceId: 'string',
}) {}

export class MOIParam extends /* @__PURE__ */ openRecord({
  name: 'string',
  value: 'string',
}) {}

export class MoiPaymentFeeData extends /* @__PURE__ */ record({
  beneficiaryId: 'string',
  beneficiaryIndex: 'string',
  billerCode: 'string',
  params: [MOIParam],
  serviceCode: 'string',
}) {}

export class MoiPayment extends /* @__PURE__ */ transaction({
  account: Account,
  amount: Amount,
  fee: MoiPaymentFee,
  feeData: MoiPaymentFeeData,
}) {}

export class FineDetail extends /* @__PURE__ */ record({
  amount: Amount,
  verdictDate: 'string',
  verdictNumber: 'string',
  violationsCount: 'string',
}) {}

export class FeeInquiryResponse extends /* @__PURE__ */ record({
  beneficiaryName: 'string',
  billerID: 'string',
  dueAmount: Amount,
  feeDetails: ['any'],
  feeReferenceId: 'string',
  fineDetails: [FineDetail],
  previousFeeAmount: Amount,
  sadadReferenceId: 'string',
  sentenceDetails: [CourtSentenceDetail],
  statusCode: 'string',
  statusDesc: 'string',
}) {}

export class AddMOIBeneficiary extends /* @__PURE__ */ transaction({
  nickname: 'string',
  subscription: 'string',
}) {}

export class MOIRefundResult extends /* @__PURE__ */ record({
  date: 'string',
  daysToRefund: 'number',
  refundId: 'string',
  refundStatusCode: 'string',
  refundStatusDescription: 'string',
}) {}

export class MOIRefund extends /* @__PURE__ */ transaction({
  account: Account,
  beneficiaryId: 'string',
  biller: 'string',
  params: [MOIParam],
  result: MOIRefundResult,
  service: 'string',
}) {}

export class MOIRefundFilter extends /* @__PURE__ */ record({
  biller: 'string',
  dateFrom: 'string',
  dateTo: 'string',
  ownerBankId: 'string',
  radioSel: 'string',
  refundId: 'string',
  service: 'string',
  statusId: 'string',
}) {}

export class MOIBiller extends /* @__PURE__ */ record({
  billerId: 'string',
  code: 'string',
  fullName: 'string',
  hasFeeService: 'boolean',
  hasPaymentService: 'boolean',
  hasVoucherService: 'boolean',
  id: 'string',
  rank: 'number',
  services: ['any'],
  shortName: 'string',
  type: 'string',
  voiceTag: 'string',
}) {}

export class MOIApplicationConfig extends /* @__PURE__ */ record({
  banks: [BankCodeEntry],
  billers: [MOIBiller],
  customTypes: ['any'],
  filters: ['any'],
  id: [KeyDescriptionResponse],
}) {}

export class CustomTypeChoice extends /* @__PURE__ */ record({
  baseValue: 'string',
  filterValue: 'string',
  name: 'string',
}) {}

export class MOIFilterParameter extends /* @__PURE__ */ record({
  baseType: 'string',
  filterType: 'string',
  filterTypeValues: ['any'],
  name: 'string',
  parentParameter: 'string',
}) {}
