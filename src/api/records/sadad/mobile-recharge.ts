import { openTransaction, transaction } from '#core/records/record';

import { Account } from '../accounts/account';
import { Amount } from '../common/amount';
import { Card } from '../credit-cards/card';
import { BillDetail } from './bills';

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

export class DeleteMobileToRecharge extends /* @__PURE__ */ transaction({
  bills: [BillDetail],
}) {}

export class AddMobileToRecharge extends /* @__PURE__ */ openTransaction({
  bill: BillDetail,
}) {}
