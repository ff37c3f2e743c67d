import { openRecord, record, transaction } from '#core/records/record';
import { Amount } from './amount';
import { BillerOption } from './bills-funds-and-offers';
import { Account } from './shared';

export class BillerBasic extends /* @__PURE__ */ record({
  billerGroups: ['number'],
  description: 'string',
  id: 'string',
}) {}

export class BillerLogo extends /* @__PURE__ */ record({
  billerId: 'string',
  contentType: 'string',
  id: 'string',
  serviceGroupId: 'number',
}) {}

export class BillerDTO extends /* @__PURE__ */ record({
  billerPaymentType: 'boolean',
  description: 'string',
  groupIdList: ['any'],
  id: 'string',
  paymentTypeList: [BillerOption],
  serviceTypeDescription: 'string',
  serviceTypeId: 'string',
}) {}

export class BillerPaymentParameterDTO extends /* @__PURE__ */ record({
  description: 'string',
  optionList: [BillerOption],
  options: { map: 'string' },
  required: 'boolean',
}) {}

export class BillerPaymentInputDTO extends /* @__PURE__ */ record({
  description: 'string',
  maxLength: 'number',
  minLength: 'number',
  required: 'boolean',
}) {}

export class AutomatedBillSubscribeRest extends /* @__PURE__ */ transaction({
  accountId: 'number',
  accountToPay: Account,
  accountToPayNumber: 'string',
  amount: 'string',
  billAmount: Amount,
  billAmountDisplay: 'string',
  billNickname: 'string',
  billSubscriptionNumber: 'string',
  billerDescription: 'string',
  billerId: 'string',
  capAmount: Amount,
  cardId: 'number',
  createdDate: 'string',
  dateFrom: 'string',
  dateFromDisplay: 'string',
  dateTo: 'string',
  dateToDisplay: 'string',
  idNumber: 'string',
  idType: 'string',
  payPeriod: 'string',
  payemntTypeDisplay: 'string',
  paymentFrequency: 'string',
  paymentMethod: 'string',
  paymentMethodDisplay: 'string',
  paymentRepetition: 'string',
  paymentRepetitionDisplay: 'string',
  paymentType: 'string',
  predefinedAmount: Amount,
  status: 'string',
  subscriptionFee: Amount,
  subscriptionId: 'string',
  subscriptionJournalId: 'string',
  weeklyPaymentDays: 'string',
  weeklyPaymentDaysDisplay: 'string',
}) {}

export class AutomatedBillUnsubscribeRest extends /* @__PURE__ */ transaction({
  accountId: 'number',
  accountToPay: Account,
  accountToPayNumber: 'string',
  amount: 'string',
  billAmount: Amount,
  billAmountDisplay: 'string',
  billNickname: 'string',
  billSubscriptionNumber: 'string',
  billerDescription: 'string',
  billerId: 'string',
  cancellationDate: 'string',
  cancellationReason: 'string',
  capAmount: Amount,
  cardId: 'number',
  createdDate: 'string',
  dateFrom: 'string',
  dateFromDisplay: 'string',
  dateTo: 'string',
  dateToDisplay: 'string',
  idNumber: 'string',
  idType: 'string',
  payPeriod: 'string',
  payemntTypeDisplay: 'string',
  paymentFrequency: 'string',
  paymentMethod: 'string',
  paymentMethodDisplay: 'string',
  paymentRepetition: 'string',
  paymentRepetitionDisplay: 'string',
  paymentType: 'string',
  predefinedAmount: Amount,
  status: 'string',
  subscriptionFee: Amount,
  subscriptionId: 'string',
  subscriptionJournalId: 'string',
  weeklyPaymentDays: 'string',
  weeklyPaymentDaysDisplay: 'string',
}) {}

export class AutomatedBillTransactionRest extends /* @__PURE__ */ record({
  amount: Amount,
  billNumber: 'string',
  billerDescription: 'string',
  billerId: 'string',
  capAmount: Amount,
  failureReason: 'string',
  paymentAmount: Amount,
  paymentDate: 'string',
  paymentFrequency: 'string',
  paymentRepetition: 'string',
  paymentRepetitionDisplay: 'string',
  paymentSourceAccount: 'string',
  paymentType: 'string',
  predefinedAmount: Amount,
  sadadReference: 'string',
  subscriptionFee: Amount,
  subscriptionId: 'string',
  transactionNumber: 'string',
  transactionStatus: 'string',
  transactionStatusDisplay: 'string',
  weeklyPaymentDays: 'string',
  weeklyPaymentDaysDisplay: 'string',
}) {}

export class AutomatedBillRest extends /* @__PURE__ */ openRecord({}) {}

export class BillerGroup extends /* @__PURE__ */ openRecord({
  description: 'string',
  id: 'any',
}) {}
