import { constants } from '#core/records/constants';
import { openRecord, record, transaction } from '#core/records/record';

export class AccountStateLabel extends /* @__PURE__ */ record({
  labelAr: 'string',
  labelEn: 'string',
  state: 'string',
}) {}

export class PushMessageApp extends /* @__PURE__ */ openRecord({}) {}

export class PushMessage extends /* @__PURE__ */ record({
  app: PushMessageApp,
  data: 'string',
  date: 'string',
  message_id: 'string',
  name: 'string',
  push_token: 'string',
  sm_id: 'string',
  type: 'string',
}) {}

export class SendOTPRequest extends /* @__PURE__ */ record({
  international: 'boolean',
  lastTimeRequest: 'number',
  phone: 'number',
  purpose: 'string',
}) {}

export const SendOTPRequestEnums = {
  Purpose: /* @__PURE__ */ constants('LOGIN'),
};

export class SemahRegistration extends /* @__PURE__ */ transaction({
  arabicName: 'string',
  birthDate: 'string',
  familyName: 'string',
  firstName: 'string',
  humanReadableAddress: 'string',
  idExpiryDate: 'string',
  mobileNumber: 'string',
  personIdNumber: 'string',
}) {}

export class PelixTransaction extends /* @__PURE__ */ transaction({
  accountNumbers: ['string'],
}) {}

export class PelixDto extends /* @__PURE__ */ record({
  accountNumber: 'string',
  primary: 'boolean',
  qrId: 'string',
}) {}

export class KeywordSearchResult extends /* @__PURE__ */ record({
  keyword: 'string',
  redirectLink: 'string',
  searchResult: 'string',
}) {}

export class SearchIndexItem extends /* @__PURE__ */ record({
  description: 'string',
  id: 'string',
  key: 'string',
  key_ar: 'string',
  key_en: 'string',
  name: 'string',
  parent: 'string',
  path: 'string',
  roles: 'string',
}) {}

export class TransactionSearchRequest extends /* @__PURE__ */ record({
  amountFrom: 'number',
  amountTo: 'number',
  dateFrom: 'string',
  dateTo: 'string',
  size: 'number',
}) {}

export class BeneficiaryTransactionPeriodFilter extends /* @__PURE__ */ record({
  amountFrom: 'number',
  amountTo: 'number',
  beneficiaryId: 'string',
  beneficiaryType: 'string',
  inOut: 'string',
  period: 'string',
  transactionType: 'string',
}) {}

export class BeneficiaryTransactionDateFilter extends /* @__PURE__ */ record({
  amountFrom: 'number',
  amountTo: 'number',
  beneficiaryId: 'string',
  beneficiaryType: 'string',
  dateFrom: 'string',
  dateTo: 'string',
  inOut: 'string',
  transactionType: 'string',
}) {}

export class SaveTransactionRequest extends /* @__PURE__ */ record({
  accountId: 'number',
  journalId: 'string',
  postingDate: 'string',
  postingTime: 'string',
  transactionCode: 'string',
  txId: 'number',
}) {}

export class SendOTPResponse extends /* @__PURE__ */ openRecord({}) {}
