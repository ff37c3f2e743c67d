import { openRecord, record, transaction } from '#core/records/record';

import { Account } from '../accounts/account';
import { Amount, Currency } from '../common/amount';

export class FleetPayBeneficiary extends /* @__PURE__ */ openRecord({}) {}

export class FleetPayTransferReceipt extends /* @__PURE__ */ openRecord({}) {}

export class FleetPayTransferInfo extends /* @__PURE__ */ openRecord({}) {}

export class FleetPayTransfer extends /* @__PURE__ */ transaction({
  accountFrom: Account,
  addFee: 'boolean',
  amount: Amount,
  beneficiary: FleetPayBeneficiary,
  fleetPayTransferReceipt: FleetPayTransferReceipt,
  purposeGroup: 'string',
  purposeReason: 'string',
  purposeType: 'string',
  radioAmount: 'string',
  reason: 'string',
  transferInfo: FleetPayTransferInfo,
}) {}

export class FleetPayTransferRequest extends /* @__PURE__ */ record({
  account: 'string',
  recipientId: 'string',
  transfer: FleetPayTransfer,
}) {}

export class FleetPayTransactionDetails extends /* @__PURE__ */ record({
  amount: Amount,
  benBankName: 'string',
  benCountryName: 'string',
  benDeliveryCurrency: Currency,
  benDeliveryTypeDescription: 'string',
  benFirstName: 'string',
  benIBAN: 'string',
  benId: 'string',
  benLastName: 'string',
  benMiddleName: 'string',
  benNationality: 'string',
  date: 'string',
  exRate: 'number',
  fee: Amount,
  fromAcc: 'string',
  id: 'number',
  isFPAYCancellable: 'boolean',
  isFPMGCancellable: 'boolean',
  message: 'string',
  netAmnt: Amount,
  netDestAmnt: Amount,
  pickUpCode: 'string',
  ref: 'string',
  responseDescriptionMessage: 'string',
  resultPerPage: 'number',
  siebelTicketSn: 'string',
  status: 'string',
  transDate: 'string',
  transferAmt: Amount,
}) {}

export class FleetPayTransferSender extends /* @__PURE__ */ record({
  actionBy: 'string',
  actionDate: 'string',
  actionTime: 'string',
  actionType: 'string',
  actionUsing: 'string',
  address1: 'string',
  address2: 'string',
  bankReferenceNumber: 'string',
  ccrIdType: 'string',
  city: 'string',
  country: 'string',
  countryName: 'string',
  dateofBirth: 'string',
  email: 'string',
  firstName: 'string',
  firstNameArabic: 'string',
  hasBeneficiaries: 'boolean',
  iban: 'string',
  idExpiryDate: 'string',
  idNumber: 'string',
  language: 'string',
  lastName: 'string',
  lastNameArabic: 'string',
  mgFlag: 'number',
  mgIdType: 'string',
  middleName: 'string',
  middleNameArabic: 'string',
  mobile: 'string',
  nationality: 'string',
  occupation: 'string',
  postalCode: 'string',
  senderId: 'string',
  status: 'string',
}) {}

export class FleetPaySenderTransaction extends /* @__PURE__ */ transaction({
  fleetPaySenderActivated: 'boolean',
  fleetPaySenderId: 'string',
  fleetPayTransferSender: FleetPayTransferSender,
  transactionTypeFleetPaySender: 'string',
}) {}

export class FleetPayCancelTransaction extends /* @__PURE__ */ transaction({
  bankReferenceNumber: 'string',
  cancelTransactionIndex: 'number',
  fleetPayTransaction: FleetPayTransactionDetails,
  responseCodeTransaction: 'string',
  responseDescriptionMessage: 'string',
  siebelTicket: 'string',
}) {}

export class FleetPayBeneficiaryTransaction extends /* @__PURE__ */ transaction({
  fleetPayBeneficiary: FleetPayBeneficiary,
}) {}

export class FleetPayCancellationRequest extends /* @__PURE__ */ record({
  alreadyExecuted: 'boolean',
  bankReferenceNumber: 'string',
  cancelTransactionIndex: 'number',
  correlationId: 'string',
  id: 'string',
  mfatype: 'string',
  otpCode: 'string',
  owner: 'string',
  fleetPayTransaction: FleetPayTransactionDetails,
  state: 'string',
  timestamp: 'string',
  type: 'string',
}) {}
