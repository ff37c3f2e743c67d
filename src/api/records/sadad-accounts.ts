import { constants } from '#core/records/constants';
import { openRecord, record, transaction } from '#core/records/record';
import { Amount } from './amount';
import { Account, AccountType, CrossCurrencyDeal, Currency, TransferFee, TransferOutput } from './shared';

export class SadadRegistrationDetails extends /* @__PURE__ */ record({
  alowedActions: ['string'],
  defaultAccount: 'string',
  mobileNumber: 'string',
  nextAction: 'string',
  olpAlias: 'string',
  otpMobileNumber: 'string',
  otpMobileNumberErrorMessage: 'string',
  status: 'string',
  statusDescription: 'string',
}) {}

export const SadadRegistrationDetailsEnums = {
  AlowedActions: /* @__PURE__ */ constants(
    'registrate', 'activate', 'enable', 'disable', 'displayDetails', 'updateMobile', 'changePassword',
    'updateDefaultAccount', 'eStatement', 'sadadtransfers',
  ),
  NextAction: /* @__PURE__ */ constants(
    'registrate', 'activate', 'enable', 'disable', 'displayDetails', 'updateMobile', 'changePassword',
    'updateDefaultAccount', 'eStatement', 'sadadtransfers',
  ),
};

export class SadadRegisterTransaction extends /* @__PURE__ */ transaction({
  aliasSuggestions: ['string'],
  mobileNumber: 'string',
  olpAlias: 'string',
}) {}

export class SadadActivateTransaction extends /* @__PURE__ */ transaction({
  defaultAccount: 'string',
  passwordOlp: 'string',
}) {}

export class SadadChangeStatusTransaction extends /* @__PURE__ */ transaction({
  fromDate: 'string',
  olpAlias: 'string',
  statusCode: 'string',
  statusDescription: 'string',
  toDate: 'string',
}) {}

export class SadadChangePasswordTransaction extends /* @__PURE__ */ transaction({
  newPasswordOlp: 'string',
  olpAlias: 'string',
  status: 'string',
  statusDescription: 'string',
}) {}

export class SadadUpdateMobileTransaction extends /* @__PURE__ */ transaction({
  mobileNumber: 'string',
  newMobileNumber: 'string',
  olpAlias: 'string',
  statusCode: 'string',
  statusDescription: 'string',
}) {}

export class SadadUpdateDefaultAccountRequest extends /* @__PURE__ */ record({
  defaultAccount: 'string',
  mobileNumber: 'string',
  newDefaultAccount: 'string',
  olpAlias: 'string',
  statusCode: 'string',
  statusDescription: 'string',
}) {}

export class LightAccount extends /* @__PURE__ */ record({
  balance: Amount,
  currency: Currency,
  currencyDescription: 'string',
  hidden: 'boolean',
  id: 'number',
  locked: 'boolean',
  nickName: 'string',
  number: 'string',
  status: 'string',
  statusDescription: 'string',
  type: AccountType,
}) {}

export class OlpTransferTransaction extends /* @__PURE__ */ transaction({
  account: Account,
  amount: Amount,
  crossCurrencyDeal: CrossCurrencyDeal,
  fee: TransferFee,
  instruction1: 'string',
  instruction2: 'string',
  journalId: 'string',
  lightAccount: LightAccount,
  output: TransferOutput,
  purposeReason: 'string',
  totalAmount: Amount,
  transferType: 'string',
}) {}

export class SadadAccountTransactionFilter extends /* @__PURE__ */ record({
  bankReferencenumber: 'string',
  dateFrom: 'string',
  dateTo: 'string',
  merchantAlias: 'string',
  merchantName: 'string',
  searchType: 'number',
  transactionID: 'string',
  transactionStatus: 'number',
}) {}

export class SadadAccountTransaction extends /* @__PURE__ */ record({
  amount: Amount,
  amountForeignCurrency: Amount,
  bankRef: 'string',
  consumer: 'string',
  dateTime: 'string',
  dispute: 'boolean',
  merchant: 'string',
  refund: 'boolean',
  remainingRefundAmount: Amount,
  status: 'string',
  statusCode: 'string',
  transactionID: 'string',
  transactionType: 'number',
}) {}

export class SadadAccountTransactionDetails extends /* @__PURE__ */ record({
  abReferenceNumber: 'string',
  amountInForeignCurrency: Amount,
  fxRate: 'string',
  ibReferenceNumber: 'string',
  merchantId: 'string',
  merchantName: 'string',
  olpId: 'string',
  paymentAmount: Amount,
  sadadTransactionNumber: 'string',
  status: 'string',
  statusDetails: 'string',
  transactionDate: 'string',
}) {}

export class SadadRaiseRefundTransaction extends /* @__PURE__ */ transaction({
  description: 'string',
  reason: 'string',
  reasonDesc: 'string',
  refundAmount: Amount,
  refundIdResponse: 'string',
}) {}

export class SadadAccountRefundFilter extends /* @__PURE__ */ record({
  dateFrom: 'string',
  dateTo: 'string',
  refundId: 'string',
  status: 'number',
  transactionId: 'string',
}) {}

export class SadadAccountRefundDetails extends /* @__PURE__ */ record({
  refundReason: 'string',
  rejectionReason: 'string',
  remarks: 'string',
  requestedBy: 'string',
}) {}

export class SadadAccountRefund extends /* @__PURE__ */ record({
  approvedAmount: Amount,
  closureDate: 'string',
  createDate: 'string',
  details: SadadAccountRefundDetails,
  index: 'number',
  refundID: 'string',
  requestedAmount: Amount,
  status: 'string',
  statusCode: 'string',
  transactionAmount: Amount,
  transactionDate: 'string',
  transactionID: 'string',
}) {}

export class SadadRaiseDisputeTransaction extends /* @__PURE__ */ transaction({
  description: 'string',
  disputeIdResponse: 'string',
  reason: 'string',
  reasonDesc: 'string',
}) {}

export class SadadAccountDisputeFilter extends /* @__PURE__ */ record({
  dateFrom: 'string',
  dateTo: 'string',
  disputeId: 'string',
  disputeReason: 'string',
  status: 'number',
  transactionId: 'string',
}) {}

export class SadadAccountDisputeDetail extends /* @__PURE__ */ record({
  assignedBank: 'string',
  assignedUserId: 'string',
  disputeAmount: Amount,
  disputeDate: 'string',
  disputeDetails: 'string',
  disputeReason: 'number',
  remarks: 'string',
}) {}

export class SadadAccountDispute extends /* @__PURE__ */ record({
  category: 'number',
  categoryDescription: 'string',
  disputeID: 'string',
  index: 'number',
  requestedDate: 'string',
  sadadAccountDisputeDetail: SadadAccountDisputeDetail,
  status: 'string',
  statusCode: 'string',
  transactionAmount: Amount,
  transactionID: 'string',
}) {}

export class SadadAccountNotificationFilter extends /* @__PURE__ */ record({
  actionType: 'string',
  dateFrom: 'string',
  dateTo: 'string',
  notifications: ['string'],
}) {}

export class SadadAccountFilterStatus extends /* @__PURE__ */ openRecord({}) {}

export class SadadRegisterRequest extends /* @__PURE__ */ openRecord({}) {}
