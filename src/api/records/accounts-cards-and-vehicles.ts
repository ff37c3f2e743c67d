import { openRecord, record, transaction } from '#core/records/record';
import { Amount } from './amount';
import { Account } from './shared';

export class AccountLetterDetails extends /* @__PURE__ */ record({
  account: Account,
  closingBalance: Amount,
  closingDate: 'string',
  customerName: 'string',
  documentType: 'string',
  ibanNumber: 'string',
  letterTo: 'string',
  numberOfPages: 'number',
  openingBalance: Amount,
  openingDate: 'string',
  pendingAmount: Amount,
  printDate: 'string',
  serialNumber: 'string',
}) {}

export class VehicleDetails extends /* @__PURE__ */ record({
  carBrand: 'string',
  carChassisNumber: 'string',
  carColor: 'string',
  carModel: 'string',
  carType: 'string',
  carTypeCode: 'string',
  carTypeDescription: 'string',
  carYear: 'string',
  insuranceCompany: 'string',
  insuranceCompanyTelephone: 'string',
  istemaraExpiryDate: 'string',
  istemaraNumber: 'string',
  plateNumber: 'string',
  plateNumberAr: 'string',
}) {}

export class UserPPDto extends /* @__PURE__ */ record({
  account: Account,
  accountIndex: 'number',
  active: 'boolean',
  forceUpdateMobile: 'boolean',
  fullname: 'string',
  fullnameBancs: 'string',
  guid: 'string',
  iban: 'string',
  phone: 'string',
}) {}

export class UserPPDetails extends /* @__PURE__ */ record({
  account: 'string',
  active: 'boolean',
  forceUpdateMobile: 'boolean',
  fullname: 'string',
  fullnameBancs: 'string',
  guid: 'string',
  phone: 'string',
  updatedBy: 'string',
  updatedByUserName: 'string',
  updatedOn: 'string',
}) {}

export class UpdateDetailsRequest extends /* @__PURE__ */ record({
  accountId: 'string',
  category: 'string',
  customizedDescription: 'string',
  journalId: 'string',
  postingDate: 'string',
  processingDate: 'string',
}) {}

export class AccountNicknameUpdate extends /* @__PURE__ */ record({
  accountNumber: 'string',
  accountType: 'string',
  hidden: 'boolean',
  id: 'number',
  newNickname: 'string',
}) {}

export class UnderInstallmentTransaction extends /* @__PURE__ */ record({
  description: 'string',
  endDate: 'string',
  fee: Amount,
  id: 'number',
  installmentFullAmount: Amount,
  installmentMarkup: Amount,
  itemId: 'string',
  nextInstallment: Amount,
  numbersOfInstallment: 'string',
  paymentPlanCode: 'number',
  paymentPlanStatus: 'string',
  recordId: 'number',
  remaining: 'string',
  startDate: 'string',
  transactionAmount: Amount,
  transactionCode: 'string',
  transactionDate: 'string',
  transactionDescription: 'string',
  transactionId: 'number',
}) {}

export class TravelAutomaticNotice extends /* @__PURE__ */ transaction({
  status: 'boolean',
}) {}

export class UserPPDtoList extends /* @__PURE__ */ openRecord({}) {}
