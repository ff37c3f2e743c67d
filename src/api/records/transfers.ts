import { constants } from '#core/records/constants';
import { record, transaction } from '#core/records/record';
import { Amount } from './amount';
import { Account, Beneficiary, CrossCurrencyDeal, Currency, TermsConditionsVersionId } from './shared';

export class Transfer extends /* @__PURE__ */ transaction({
  accountFrom: Account,
  amlCategory: 'string',
  amlPurpose: 'string',
  amlRelationShip: 'string',
  amlSecondLevelPurpose: 'string',
  amount: Amount,
  autoCallback: 'boolean',
  beneficiary: Beneficiary,
  crossCurrencyDeal: CrossCurrencyDeal,
  fee: 'string',
  feeAmount: Amount,
  feeChargeTo: 'string',
  feeWithoutVAT: Amount,
  fullNameBancsBeneficiary: 'string',
  fullNameP2PBeneficiary: 'string',
  highRiskInd: 'string',
  instruction1: 'string',
  instruction2: 'string',
  journalId: 'string',
  phoneBeneficiary: 'string',
  purposeDescription: 'string',
  purposeReason: 'string',
  reasonType: 'string',
  termsId: TermsConditionsVersionId,
  totalAmount: Amount,
  valueDate: 'string',
  vatAmount: Amount,
}) {}

export const TransferEnums = {
  FeeChargeTo: /* @__PURE__ */ constants('SENDER'),
};

export class TransactionWithAmount extends /* @__PURE__ */ transaction({
  amount: Amount,
  dummy: 'string',
}) {}

export class TransactionPeriodFilter extends /* @__PURE__ */ record({
  amountFrom: Amount,
  amountTo: Amount,
  period: 'string',
  status: 'string',
  transactionType: 'string',
}) {}

export class TransactionDateFilter extends /* @__PURE__ */ record({
  amountFrom: Amount,
  amountTo: Amount,
  dateFrom: 'string',
  dateTo: 'string',
  status: 'string',
  transactionType: 'string',
}) {}

export class AmountDateRangeFilter extends /* @__PURE__ */ record({
  amountFrom: Amount,
  amountTo: Amount,
  dateFrom: 'string',
  dateTo: 'string',
}) {}

export class Transaction extends /* @__PURE__ */ transaction({}) {}

export class SwiftGPIDetail extends /* @__PURE__ */ record({
  bankCode: 'string',
  bankName: 'string',
  exchangeRate: 'string',
  sendDateTime: 'string',
  senderDeduction: 'string',
  senderReference: 'string',
}) {}

export class TrackSwiftGPIPaymentResponseDTO extends /* @__PURE__ */ record({
  accountId: 'string',
  associatedCharges: 'number',
  beneficiaryAccountId: 'string',
  beneficiaryAddress: 'string',
  beneficiaryBankBIC: 'string',
  beneficiaryBankName: 'string',
  beneficiaryName: 'string',
  channel: 'string',
  channelDesc: 'string',
  chargeAmount: 'string',
  clearingType: 'string',
  correspondBankBIC: 'string',
  correspondBankName: 'string',
  creditValueDate: 'string',
  duration: 'string',
  exchangeRate: 'string',
  exchangeRateDesc: 'string',
  gpiStatus: 'string',
  hCreditvalueDate: 'string',
  hLastActionDate: 'string',
  hOrderDate: 'string',
  lastActionDate: 'string',
  lastActionTime: 'string',
  orderDate: 'string',
  paymentPendBankBIC: 'string',
  paymentStatus: 'string',
  paymentStatusDesc: 'string',
  swiftGPIDetails: [SwiftGPIDetail],
  transUTIReference: 'string',
  transactionAmount: 'string',
  transactionCurrency: 'string',
}) {}

export class SwiftGPITrackingRequest extends /* @__PURE__ */ record({
  accountId: 'string',
  currency: 'string',
  gpiReference: 'string',
  transInitDate: 'string',
  transUTIReference: 'string',
}) {}

export class InternationalBeneficiaryDetails extends /* @__PURE__ */ record({
  bankAddress: 'string',
  bankAddress3: 'string',
  bankCity: 'string',
  bankCountry: 'string',
  bankIdx: 'number',
  bankName: 'string',
  bankRouteCode: 'string',
  beneficiaryAddress: 'string',
  beneficiaryCity: 'string',
  beneficiaryCountry: 'string',
  beneficiaryCurrency: 'string',
  beneficiaryPhone: 'string',
  chargesPaidBy: 'string',
  currency: Currency,
  dateCreated: 'string',
  dateLastPayment: 'string',
  instructions1: 'string',
  instructions2: 'string',
  instructions3: 'string',
  instructions4: 'string',
  localBankCode: 'string',
  remitterAddress: 'string',
  remitterCity: 'string',
  remitterCountry: 'string',
  remitterCountryDesc: 'string',
  remitterName: 'string',
  remitterNationality: 'string',
  remitterNationalityDesc: 'string',
  remitterPhone: 'string',
  service: 'string',
  swiftbic: 'string',
  templateId: 'string',
}) {}
