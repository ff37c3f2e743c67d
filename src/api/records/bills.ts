import { openTransaction, record, transaction } from '#core/records/record';
import { Amount } from './amount';
import { BillerOption } from './bills-funds-and-offers';
import { Card } from './cards';
import { Account } from './shared';

export class BillDetail extends /* @__PURE__ */ record({
  additionalBillNumber: 'string',
  amount: Amount,
  amountBill: Amount,
  beneficiaryId: 'string',
  beneficiaryIdType: 'string',
  billRefInfo: 'string',
  biller: 'string',
  billerDescription: 'string',
  cycle: 'string',
  description: 'string',
  dueDate: 'string',
  errorDescription: 'string',
  executionStatus: 'string',
  feeWithoutVAT: Amount,
  fullname: 'string',
  id: 'number',
  journalId: 'string',
  nickname: 'string',
  paymentReference: 'string',
  paymentType: 'string',
  paymentTypeList: [BillerOption],
  rechargeAmount: Amount,
  referenceId: 'number',
  sadadPaymentError: 'string',
  sadadReference: 'number',
  serviceType: 'string',
  status: 'string',
  statusDescription: 'string',
  subscription: 'string',
  summary: 'string',
  toAccountId: 'string',
  totalAmount: Amount,
  vatAmount: Amount,
}) {}

export class MultiBillPayment extends /* @__PURE__ */ transaction({
  account: Account,
  amount: Amount,
  bills: [BillDetail],
  card: Card,
  dueDate: 'string',
  paidSuccessAmount: Amount,
  totalRechargeAmount: Amount,
  totalRechargeAmountWithTotalVat: Amount,
  unpaidErrorAmount: Amount,
}) {}

export class MultiBillMobilityPayment extends /* @__PURE__ */ transaction({
  account: Account,
  amount: Amount,
  bills: [BillDetail],
  card: Card,
  dueDate: 'string',
  mobilityType: 'string',
  paidSuccessAmount: Amount,
  totalRechargeAmount: Amount,
  totalRechargeAmountWithTotalVat: Amount,
  unpaidErrorAmount: Amount,
}) {}

export class BillPayment extends /* @__PURE__ */ transaction({
  account: Account,
  amount: Amount,
  bill: BillDetail,
  card: Card,
}) {}

export class AddBill extends /* @__PURE__ */ transaction({
  bill: BillDetail,
  errors: ['string'],
}) {}

export class DeleteBill extends /* @__PURE__ */ transaction({
  bill: BillDetail,
}) {}

export class DeleteMobileToRecharge extends /* @__PURE__ */ transaction({
  bills: [BillDetail],
}) {}

export class ModelAboutSadadAccountNotificationTransaction extends /* @__PURE__ */ record({
  customerId: 'string',
  customerType: 'string',
  notificationDate: 'string',
  notificationId: 'string',
  notificationMessage: 'string',
  notificationType: 'string',
  referenceId: 'string',
  referenceIdType: 'string',
  taskId: 'string',
}) {}

export class AddMobileToRecharge extends /* @__PURE__ */ openTransaction({
  bill: BillDetail,
}) {}
