import { constants } from '#core/records/constants';
import { openRecord, record, transaction } from '#core/records/record';
import { Amount } from './amount';
import { Account, TermsConditionsVersionId } from './shared';

export class TravelCountry extends /* @__PURE__ */ record({
  code: 'string',
  name: 'string',
}) {}

export class TravelCard extends /* @__PURE__ */ record({
  cardNumber: 'string',
  idCard: 'string',
  shortName: 'string',
  type: 'string',
}) {}

export const TravelCardEnums = {
  Type: /* @__PURE__ */ constants('CREDIT', 'DEBIT', 'VIRTUAL_DEBIT', 'OTHER'),
};

export class TravelNotice extends /* @__PURE__ */ transaction({
  cards: [TravelCard],
  destinations: [TravelCountry],
  endDate: 'string',
  startDate: 'string',
  travelNoticeId: 'number',
}) {}

export class DebitCard extends /* @__PURE__ */ record({
  accountNumber: 'string',
  cvv: 'string',
  delivery: 'string',
  deliveryOption: 'string',
  ecommerceLimit: Amount,
  ecommerceStatus: 'boolean',
  expiryDate: 'string',
  id: 'number',
  isPlastic: 'boolean',
  isPrepaid: 'boolean',
  locked: 'boolean',
  nameOnCard: 'string',
  offlineLimitsFlag: 'boolean',
  plastic: 'boolean',
  posTransactionLimit: Amount,
  prepaid: 'boolean',
  status: 'string',
  statusCode: 'string',
  statusDesc: 'string',
  travelNotice: TravelNotice,
  type: 'string',
}) {}

export const DebitCardEnums = {
  StatusCode: /* @__PURE__ */ constants(
    'ISSUED_NOT_ACTIVE', 'ACTIVE', 'LOST', 'STOLEN', 'RESTRICTED', 'VIP', 'CHECK_REASON_CODE',
    'PRINTED_NOT_ACTIVE', 'CLOSED', 'REFERRAL', 'MAYBE', 'DENIAL', 'SIGNATURE_RESTRICTED', 'COUNTRY_CLUB',
    'EXPIRED', 'COMMERCIAL', 'PERM_BLOCK_BY_ADT', 'PERM_BLOCK_BY_CFS', 'TEMP_BLOCK_BY_CFS', 'DAMAGED', 'FREEZE',
    'UNFREEZE',
  ),
  Type: /* @__PURE__ */ constants('CREDIT', 'DEBIT', 'VIRTUAL_DEBIT', 'OTHER'),
};

export class DebitCardStop extends /* @__PURE__ */ transaction({
  card: DebitCard,
  reason: 'string',
}) {}

export const DebitCardStopEnums = {
  Reason: /* @__PURE__ */ constants('LOST', 'STOLEN', 'FREEZE', 'UNFREEZE', 'DAMAGED'),
};

export class Card extends /* @__PURE__ */ record({
  availableCredit: 'string',
  balance: Amount,
  cardLevelLimit: Amount,
  cardLimit: Amount,
  cardStatusCode: 'string',
  cardStatusCodeDescription: 'string',
  cardType: 'string',
  cardTypePrimary: 'string',
  city: 'string',
  creditCardImageUrl: 'string',
  cvv: 'string',
  delinquentCode: 'string',
  expiryDate: 'string',
  fundingAcc: 'string',
  hidden: 'boolean',
  hideBalance: 'boolean',
  holderName: 'string',
  id: 'number',
  isCashback: 'string',
  isPlastic: 'boolean',
  isPrepaid: 'boolean',
  locked: 'boolean',
  mobileNumber1: 'string',
  nickName: 'string',
  number: 'string',
  overDueAmount: 'string',
  primary: 'boolean',
  productId: 'string',
  status: 'string',
  statusDescription: 'string',
  type: 'string',
}) {}

export const CardEnums = {
  CardStatusCode: /* @__PURE__ */ constants(
    'LOST', 'STOLEN', 'DAMAGED', 'CUSTOMER_CLOSED', 'PIN_EXCEEDED', 'FRAUD', 'BANK_CANCELLED',
    'CUSTOMER_CLOSED_42', 'RISK_STOPPED', 'FRAUD_CUSTOMER_REQUESTED', 'NORMAL', 'PENDING_ISSUANCE',
    'ISSUED_NOT_ACTIVATED', 'FREEZE_TEMPORARY',
  ),
  Status: /* @__PURE__ */ constants('OPEN_0', 'OPEN_1', 'CLOSED'),
  Type: /* @__PURE__ */ constants('CREDIT', 'DEBIT', 'VIRTUAL_DEBIT', 'OTHER'),
};

export class CardStop extends /* @__PURE__ */ transaction({
  card: Card,
  holderName: 'string',
  notificationMessage: 'string',
  reason: 'string',
  reasonDescription: 'string',
}) {}

export const CardStopEnums = {
  Reason: /* @__PURE__ */ constants('G', 'P', 'L', 'S', 'K', '_60', '_00'),
};

export class DeliveryAddress extends /* @__PURE__ */ record({
  buildingNumber: 'string',
  city: 'string',
  latitude: 'number',
  longitude: 'number',
  neighborhood: 'string',
  postalCode: 'string',
  streetName: 'string',
}) {}

export class PrepaidCardReceipt extends /* @__PURE__ */ openRecord({
  creditCardNumberMasked: 'string',
}) {}

export class PrepaidCreditCardApplication extends /* @__PURE__ */ transaction({
  account: Account,
  annualFeesAmount: 'string',
  annualFeesDescription: 'string',
  applicationNumber: 'string',
  applicationStatus: 'string',
  applicationStatusDisplay: 'string',
  cardFeesTotal: Amount,
  cardId: 'string',
  currentTimestamp: 'string',
  currentTimestampDisplay: 'string',
  cvv: 'string',
  declineResponse: 'string',
  declineResponseDescription: 'string',
  deliveryAddress: DeliveryAddress,
  deliveryDate: 'string',
  deliveryFee: Amount,
  deliveryMethod: 'string',
  embossedName: 'string',
  errorsDecline: 'string',
  expiryDate: 'string',
  expiryDateDisplay: 'string',
  fee: Amount,
  feeReferenceNumber: 'string',
  kioskReferenceNumber: 'string',
  logoId: 'number',
  pinCard: 'string',
  plastic: 'boolean',
  prepaidBalance: Amount,
  prepaidCardNumber: 'string',
  printedNameOnCardEnum: 'string',
  receipt: PrepaidCardReceipt,
  shipmentChargesAmount: 'string',
  shipmentChargesDescription: 'string',
  termsId: TermsConditionsVersionId,
  vat: Amount,
}) {}

export class PrepaidCardPayment extends /* @__PURE__ */ transaction({
  accountFrom: Account,
  amount: Amount,
  availableBalance: Amount,
  card: Card,
  journalId: 'string',
  paymentDate: 'string',
  paymentType: 'string',
}) {}

export const PrepaidCardPaymentEnums = {
  PaymentType: /* @__PURE__ */ constants('AMOUNT'),
};

export class EmergencyCashPendingRequest extends /* @__PURE__ */ record({
  account: Account,
  millisecondsToExpiration: 'number',
  referenceNumber: 'string',
  requestedAmount: Amount,
}) {}

export class DurationFieldType extends /* @__PURE__ */ openRecord({}) {}

export class DateTimeFieldType extends /* @__PURE__ */ record({
  durationType: DurationFieldType,
  name: 'string',
  rangeDurationType: DurationFieldType,
}) {}

export class DurationField extends /* @__PURE__ */ record({
  name: 'string',
  precise: 'boolean',
  supported: 'boolean',
  type: DurationFieldType,
  unitMillis: 'number',
}) {}

export class DateTimeField extends /* @__PURE__ */ record({
  durationField: DurationField,
  leapDurationField: DurationField,
  lenient: 'boolean',
  maximumValue: 'number',
  minimumValue: 'number',
  name: 'string',
  rangeDurationField: DurationField,
  supported: 'boolean',
  type: DateTimeFieldType,
}) {}

export class Chronology extends /* @__PURE__ */ openRecord({}) {}

export class LocalTimeValue extends /* @__PURE__ */ record({
  chronology: Chronology,
  fieldTypes: [DateTimeFieldType],
  fields: [DateTimeField],
  hourOfDay: 'number',
  millisOfDay: 'number',
  millisOfSecond: 'number',
  minuteOfHour: 'number',
  secondOfMinute: 'number',
  values: ['number'],
}) {}

export class PendingTransaction extends /* @__PURE__ */ record({
  amountSR: Amount,
  amountSRStr: 'string',
  authorizationId: 'string',
  cardTypeHolderName: 'string',
  creditDebit: 'string',
  flagInstallmentProgram: 'string',
  merchant: 'string',
  merchantId: 'string',
  receivedId: 'string',
  recordId: 'number',
  statusCode: 'string',
  statusDescription: 'string',
  transactionAmount: Amount,
  transactionAmountStr: 'string',
  transactionDate: 'string',
  transactionDateStr: 'string',
  transactionId: 'number',
  transactionTime: LocalTimeValue,
  transactionTimeStr: 'string',
}) {}

export class PendingDeclinedTransactionsRest extends /* @__PURE__ */ record({
  declinedListSize: 'number',
  pendingListSize: 'number',
  transactions: [PendingTransaction],
}) {}

export class EmergencyCashPendingAnswer extends /* @__PURE__ */ openRecord({
  emergencyCashPendingRequest: EmergencyCashPendingRequest,
  status: 'string',
}) {}

export const EmergencyCashPendingAnswerEnums = {
  Status: /* @__PURE__ */ constants('PENDING'),
};
