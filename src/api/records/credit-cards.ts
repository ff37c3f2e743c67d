import { constants } from '#core/records/constants';
import { openRecord, record, transaction } from '#core/records/record';
import { Amount } from './amount';
import { Card } from './cards';
import { SecuredAccountTypeInfo } from './complaint-registration';
import { Account } from './shared';

export class CurrencyUnit extends /* @__PURE__ */ record({
  code: 'string',
  countryCodes: ['string'],
  currencyCode: 'string',
  decimalPlaces: 'number',
  defaultFractionDigits: 'number',
  numeric3Code: 'string',
  numericCode: 'number',
  pseudoCurrency: 'boolean',
  symbol: 'string',
}) {}

export class BigMoney extends /* @__PURE__ */ record({
  amount: 'number',
  amountMajor: 'number',
  amountMajorInt: 'number',
  amountMajorLong: 'number',
  amountMinor: 'number',
  amountMinorInt: 'number',
  amountMinorLong: 'number',
  currencyScale: 'boolean',
  currencyUnit: CurrencyUnit,
  minorPart: 'number',
  negative: 'boolean',
  negativeOrZero: 'boolean',
  positive: 'boolean',
  positiveOrZero: 'boolean',
  scale: 'number',
  zero: 'boolean',
}) {}

export class Money extends /* @__PURE__ */ record({
  amount: 'string',
  bigMoney: BigMoney,
  currency: CurrencyUnit,
  value: 'number',
}) {}

export class KeySheltraResponse extends /* @__PURE__ */ record({
  anchorText: 'string',
  anchorURL: 'string',
  description: 'string',
  details: 'string',
  key: 'string',
  sheltraDisplayPercentage: 'number',
}) {}

export class CardDetail extends /* @__PURE__ */ record({
  account: Account,
  authorizedTransactions: Amount,
  availableCashAdvance: Amount,
  availableCredit: Amount,
  balance: Amount,
  cardBalance: Amount,
  cardLevelLimit: Amount,
  cardLevelType: 'string',
  cardLimit: Amount,
  cardStatusCode: 'string',
  cardStatusCodeDescription: 'string',
  cardTotalLimit: Amount,
  cardType: 'string',
  cardTypeId: 'string',
  cardTypePrimary: 'string',
  cardTypeValue: 'string',
  city: 'string',
  creditCardImageUrl: 'string',
  cvv: 'string',
  delinquentCode: 'string',
  dueDate: 'string',
  expiryDate: 'string',
  fundingAcc: 'string',
  hidden: 'boolean',
  hideBalance: 'boolean',
  holderName: 'string',
  id: 'number',
  isCashback: 'string',
  isPlastic: 'boolean',
  isPrepaid: 'boolean',
  lastStatementDate: 'string',
  locked: 'boolean',
  membershipNumber: 'string',
  minimumDue: Amount,
  mobileNumber1: 'string',
  nickName: 'string',
  number: 'string',
  overDueAmount: 'string',
  paymentDate: 'string',
  paymentMethod: 'string',
  primary: 'boolean',
  productId: 'string',
  sadadRefNumber: 'string',
  sheltraDisplayPercentage: 'number',
  sheltraSubscriptionStatus: 'string',
  sheltraSubscriptionTitle: 'string',
  statementBalance: Amount,
  status: 'string',
  statusCode: 'string',
  statusDescription: 'string',
  type: 'string',
}) {}

export const CardDetailEnums = {
  CardLevelType: /* @__PURE__ */ constants('ALL', 'PRIMARY', 'SUPPLEMENTARY'),
  CardStatusCode: /* @__PURE__ */ constants(
    'LOST', 'STOLEN', 'DAMAGED', 'CUSTOMER_CLOSED', 'PIN_EXCEEDED', 'FRAUD', 'BANK_CANCELLED',
    'CUSTOMER_CLOSED_42', 'RISK_STOPPED', 'FRAUD_CUSTOMER_REQUESTED', 'NORMAL', 'PENDING_ISSUANCE',
    'ISSUED_NOT_ACTIVATED', 'FREEZE_TEMPORARY',
  ),
  Status: /* @__PURE__ */ constants('OPEN_0', 'OPEN_1', 'CLOSED'),
  Type: /* @__PURE__ */ constants('CREDIT', 'DEBIT', 'VIRTUAL_DEBIT', 'OTHER'),
};

export class CardDetailWithPaymentTypes extends /* @__PURE__ */ record({
  availablePaymentTypes: ['string'],
  defaultPaymentType: 'string',
  possiblePaymentTypes: ['string'],
}) {}

export class CardStatement extends /* @__PURE__ */ record({
  closingBalance: Amount,
  id: 'number',
  monthDesc: 'string',
  statementDate: 'string',
}) {}

export class CardEStatements extends /* @__PURE__ */ record({
  cacheIndex: 'number',
  fromDate: 'string',
  monthDesc: 'string',
  statementDate: 'string',
  statementId: 'string',
  toDate: 'string',
}) {}

export class CardScheduledPayment extends /* @__PURE__ */ record({
  card: CardDetail,
  description: 'string',
  fromAccount: SecuredAccountTypeInfo,
  nextDue: 'string',
  paid: 'string',
  reference: 'string',
  transactionName: 'string',
}) {}

export class CardReissuableData extends /* @__PURE__ */ record({
  card: Card,
  fee: Amount,
  holderName: 'string',
  isReissuable: 'boolean',
  reissueDate: 'string',
}) {}

export class CardPendingApplication extends /* @__PURE__ */ record({
  applicationDate: 'string',
  applicationNumber: 'string',
  applicationStatus: 'string',
  customerName: 'string',
  limit: Amount,
  maskedNumber: 'string',
  processStatus: 'string',
  productType: 'string',
}) {}

export class CurrentAccount extends /* @__PURE__ */ record({
  accountId: SecuredAccountTypeInfo,
  accountNumber: 'string',
  acctInd1: 'string',
  acctInd2: 'string',
  balance: BigMoney,
  balanceSAR: BigMoney,
  balanceUsd: BigMoney,
  carBrand: 'string',
  carModel: 'string',
  carModelYear: 'string',
  cashAdvance: 'boolean',
  iban: 'string',
  locked: 'boolean',
  nickName: 'string',
  numberOfDrivers: 'number',
  overdraft: 'number',
  payRoll: 'boolean',
  remainingAmount: BigMoney,
  status: 'string',
  statusCode: 'string',
  statusDescription: 'string',
  typeCode: 'string',
  typeDesc: 'string',
}) {}

export class ChangeMonthlyStatementPreference extends /* @__PURE__ */ transaction({
  statementDeliveryCode: 'string',
}) {}

export class CardStatementPdf extends /* @__PURE__ */ openRecord({}) {}

export class KeyCCStatusDescriptionResponse extends /* @__PURE__ */ openRecord({}) {}
