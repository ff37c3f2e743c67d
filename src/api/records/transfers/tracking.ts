import { record } from '#core/records/record';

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
