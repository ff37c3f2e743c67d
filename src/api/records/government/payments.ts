import { openRecord, record, transaction } from '#core/records/record';

import { Account } from '../accounts/account';
import { Amount } from '../common/amount';
import { BankCodeEntry } from '../common/banks';
import { KeyDescriptionResponse } from '../common/key-description';
import { CourtSentenceDetail } from './court-sentences';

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
