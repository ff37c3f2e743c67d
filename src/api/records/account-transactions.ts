import { openRecord, record, transaction } from '#core/records/record';
import { Amount } from './amount';
import { Account, Currency } from './shared';

export class AccountTransaction extends /* @__PURE__ */ record({
  accountHolder: 'string',
  accountHolderName: 'string',
  additionalInfo: 'string',
  alreadyCancelledOrNotCancellable: 'boolean',
  amount: Amount,
  atmMachineId: 'string',
  balance: Amount,
  branch: 'string',
  cancellationDate: 'string',
  cancellationFeeAmount: 'string',
  cancellationReason: 'string',
  category: 'number',
  channelId: 'string',
  currency: Currency,
  formattedProcessingDate: 'string',
  hasComplaints: 'boolean',
  hideExtraDescription: 'boolean',
  id: 'number',
  journalId: 'string',
  nextRecordId: 'number',
  orderDate: 'string',
  paymenentStatus: 'string',
  paymentCancellationFlag: 'string',
  postingDate: 'string',
  postingTime: 'string',
  processingDate: 'string',
  promoCode: 'string',
  sariecanellableCandidate: 'boolean',
  swiftcanellableCandidate: 'boolean',
  transactionAccount: 'string',
  transactionCode: 'string',
  transactionCodeDescription: 'string',
  transactionDescription: 'string',
  transactionDescription4: 'string',
  transactionExtraDescription: 'string',
  transactionType: 'string',
  uti: 'string',
  valueDate: 'string',
}) {}

export class SWIFTCancellationRequest extends /* @__PURE__ */ transaction({
  accountFrom: Account,
  cancelTransactionIndex: 'number',
  cancellationReason: 'string',
  siebelTicket: 'string',
  transactionSWIFT: AccountTransaction,
}) {}

export class SARIECancellationRequest extends /* @__PURE__ */ transaction({
  accountFrom: Account,
  cancelTransactionIndex: 'number',
  referenceNumber: 'string',
  transactionSARIE: AccountTransaction,
}) {}

export class SMSNotificationsContactDetails extends /* @__PURE__ */ record({
  isDefault: 'boolean',
  maskedNumber: 'string',
  mobileMaskedNumber: 'string',
}) {}

export class SMSNotificationActivationUpdate extends /* @__PURE__ */ transaction({
  phoneNumber: 'string',
}) {}

export class SmsNotificationEntry extends /* @__PURE__ */ record({
  accountNumber: 'string',
  accountType: 'number',
  description: 'string',
  hidden: 'boolean',
  languageDescription: 'string',
  locked: 'boolean',
  minimumLimit: Amount,
  notificationRegistrationStatusCode: 'string',
  showBalance: 'boolean',
  status: 'string',
}) {}

export class TemplatedMessageParam extends /* @__PURE__ */ openRecord({}) {}

export class TemplatedMessageRequest extends /* @__PURE__ */ record({
  id: 'string',
  isReliable: 'boolean',
  params: [TemplatedMessageParam],
  sendMail: 'boolean',
  template: 'string',
  to: 'string',
  type: 'string',
}) {}

export class SalaryCertificateRequest extends /* @__PURE__ */ record({
  accountNumber: 'string',
  driverIdNumber: 'string',
  requestFormFile: 'string',
  requestFormName: 'string',
  salaryCertificateFile: 'string',
  salaryCertificatePathName: 'string',
  sponsorId: 'string',
}) {}
