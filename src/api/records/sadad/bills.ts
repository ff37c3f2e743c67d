import { record, transaction } from '#core/records/record';

import { Account } from '../accounts/account';
import { Amount } from '../common/amount';
import { Card } from '../credit-cards/card';
import { BillerOption } from './billers';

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
